import { getCalendars, getLocales } from 'expo-localization'

/** Returns the user's preferred language, such as "vi-VN". */
export function getDeviceLocale(): string {
  return getLocales()[0].languageTag
}

/** Returns the currency codes of the user's regions, preferred region first. */
export function getDeviceCurrencies(): string[] {
  const codes = getLocales().flatMap(({ currencyCode }) => currencyCode ?? [])
  return [...new Set(codes)]
}

/** Returns the device's time zone, such as "Asia/Ho_Chi_Minh". */
export const getDeviceTimeZone = () => getCalendars()[0].timeZone
