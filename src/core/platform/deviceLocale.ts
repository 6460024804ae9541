import { getCalendars, getLocales } from 'expo-localization'

/** The first of the user's languages, such as "vi-VN". */
export function getDeviceLocale(): string {
  return getLocales()[0].languageTag
}

/** The currency codes of the user's regions, the preferred one first. */
export function getDeviceCurrencies(): string[] {
  const codes = getLocales().flatMap(({ currencyCode }) => currencyCode ?? [])
  return [...new Set(codes)]
}

/** Where the device's clock stands, such as "Asia/Ho_Chi_Minh". */
export const getDeviceTimeZone = () => getCalendars()[0].timeZone
