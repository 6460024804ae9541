/** The first of the user's languages, such as "vi-VN". */
export function getDeviceLocale(): string {
  return navigator.language
}

/** A browser tells nobody which currency its user pays with. */
export function getDeviceCurrencies(): string[] {
  return []
}

/** Where the device's clock stands, such as "Asia/Ho_Chi_Minh". */
export const getDeviceTimeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone
