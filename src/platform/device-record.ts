import { isNative } from './platform'

/** What the phone tells of itself, under the names that its system has for it. A browser tells nothing. */
export async function readDeviceRecord(): Promise<Record<string, unknown>> {
  if (!isNative) return {}
  const { Device } = await import('@capacitor/device')
  const info = await Device.getInfo()
  const { identifier } = await Device.getId()
  return info.platform === 'ios'
    ? {
        name: info.name,
        systemName: 'iOS',
        systemVersion: info.osVersion,
        // The plugin's model is the machine: "iPhone13,4".
        model: info.model.replace(/[\d,]+$/, ''),
        identifierForVendor: identifier,
        isPhysicalDevice: !info.isVirtual,
        'utsname.machine:': info.model,
      }
    : {
        'version.sdkInt': info.androidSDKVersion,
        'version.release': info.osVersion,
        manufacturer: info.manufacturer,
        model: info.model,
        isPhysicalDevice: !info.isVirtual,
        androidId: identifier,
      }
}
