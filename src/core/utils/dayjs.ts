import dayjs from 'dayjs'
import en from 'dayjs/locale/en'
import vi from 'dayjs/locale/vi'
import isoWeek from 'dayjs/plugin/isoWeek'
import quarterOfYear from 'dayjs/plugin/quarterOfYear'
import relativeTime from 'dayjs/plugin/relativeTime'
import utc from 'dayjs/plugin/utc'
import type { Language } from '@/core/constants/languages'

dayjs.extend(isoWeek)
dayjs.extend(quarterOfYear)
dayjs.extend(relativeTime)
dayjs.extend(utc)

const LOCALES: Record<Language, ILocale> = {
  en,
  vi: { ...vi, weekdaysShort: ['CN', 'T2', 'T3', 'T4', 'T5', 'T6', 'T7'] },
}

for (const locale of Object.values(LOCALES)) dayjs.locale(locale, undefined, true)

/** dayjs with the plugins and locales that the app needs. Import it from here, not from the package. */
export { dayjs }
