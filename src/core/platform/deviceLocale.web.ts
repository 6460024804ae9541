/** Returns the user's preferred language, such as "vi-VN". */
export function getDeviceLocale(): string {
  return navigator.language
}

/** Returns an empty list, because browsers do not reveal the user's currency. */
export function getDeviceCurrencies(): string[] {
  return []
}

/** Returns the device's time zone, such as "Asia/Ho_Chi_Minh". */
export const getDeviceTimeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone
