/*
 * Narrows a list of currency codes to those whose code or name contains the search text, keeping
 * their order.
 */
import { getCurrencyByCode } from '@/core/utils/getCurrencyByCode'
import { removeAccents } from '@/core/utils/text'

const normalize = (text: string) => removeAccents(text).toLowerCase()

/** Searches currencies by code and name, ignoring case and accents. */
export function filterCurrencyCodes(codes: readonly string[], searchText: string) {
  const normalizedText = normalize(searchText)
  // Every string includes an empty text, so an empty search keeps all codes.
  return codes.filter(
    (code) =>
      normalize(code).includes(normalizedText) ||
      normalize(getCurrencyByCode(code).name).includes(normalizedText),
  )
}
