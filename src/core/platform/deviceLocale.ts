import { getLocales } from 'expo-localization'

/** The first of the user's languages, such as "vi-VN". */
export function getDeviceLocale(): string {
  return getLocales()[0].languageTag
}

/** The currency codes of the user's regions, the preferred one first. */
export function getDeviceCurrencies(): string[] {
  const codes = getLocales().flatMap(({ currencyCode }) => currencyCode ?? [])
  return [...new Set(codes)]
}
