import { isNative } from './platform'

export interface DeviceTexts {
  device?: string
  os?: string
}

let texts: Promise<DeviceTexts> | undefined

/** The phone's model and system, as every request tells them. A browser tells neither. */
export async function deviceTexts(): Promise<DeviceTexts> {
  if (!isNative) return {}
  texts ??= readDevice()
  try {
    return await texts
  } catch (error) {
    // The next request asks anew.
    texts = undefined
    throw error
  }
}

async function readDevice(): Promise<DeviceTexts> {
  const { Device } = await import('@capacitor/device')
  const info = await Device.getInfo()
  return info.platform === 'ios'
    ? {
        device: info.isVirtual ? 'iPhone Simulator' : info.model,
        os: `iOS ${info.osVersion}`,
      }
    : {
        device: info.isVirtual ? 'Android Simulator' : info.model,
        os: `Android ${info.osVersion}, SDK ${info.androidSDKVersion}`,
      }
}
