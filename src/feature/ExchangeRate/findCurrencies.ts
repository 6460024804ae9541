import { getCurrencyByCode } from '@/core/utils/getCurrencyByCode'
import { removeAccents } from '@/core/utils/text'

const plain = (text: string) => removeAccents(text).toLowerCase()

/** The codes whose currency has the text in its code or name, case and accents aside. */
export function findCurrencies(codes: readonly string[], searchText: string) {
  const wanted = plain(searchText)
  return codes.filter(
    (code) => plain(code).includes(wanted) || plain(getCurrencyByCode(code).name).includes(wanted),
  )
}
