/**
 * With the reasons that Apple has numbered. What the push service's libraries say for themselves
 * stays outside the app, as they are linked into it: disk space is theirs.
 */
const privateInterfaces = { UserDefaults: 'CA92.1', FileTimestamp: 'C617.1', DiskSpace: 'E174.1' }

/** What the service gets to know, and the push service. */
const collected = [
  'Name',
  'PhoneNumber',
  'PhysicalAddress',
  'PaymentInfo',
  'PhotosorVideos',
  'OtherUserContent',
  'UserID',
  'DeviceID',
  'PreciseLocation',
  'CrashData',
]

/** What the App Store wants to know of every app. */
export const privacy = {
  NSPrivacyTracking: false,
  NSPrivacyTrackingDomains: [],
  NSPrivacyAccessedAPITypes: Object.entries(privateInterfaces).map(([name, reason]) => ({
    NSPrivacyAccessedAPIType: `NSPrivacyAccessedAPICategory${name}`,
    NSPrivacyAccessedAPITypeReasons: [reason],
  })),
  NSPrivacyCollectedDataTypes: collected.map(name => ({
    NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${name}`,
    NSPrivacyCollectedDataTypeLinked: true,
    NSPrivacyCollectedDataTypeTracking: false,
    NSPrivacyCollectedDataTypePurposes: ['NSPrivacyCollectedDataTypePurposeAppFunctionality'],
  })),
}
