import type { ConfigType } from 'dayjs'
import { type Language, toLanguage } from '@/core/constants/languages'
import { dayjs } from './dayjs'

/** A moment: milliseconds, an ISO 8601 text or a date object. Whatever is empty means now. */
export type DateInput = ConfigType

const vietnamese = {
  /** The day comes first in English too; next to other dates people read "date". */
  'full-date': 'DD/MM/YYYY',
  month: 'MMMM YYYY',
  'month-name': 'MMMM',
  /** For computations and queries, not for people. */
  calc: 'YYYY-MM-DD',
  'long-date': 'dddd, DD MMMM, YYYY',
  date: 'DD/MM/YYYY',
  'time-date': 'HH:mm - DD/MM/YYYY',
  time: 'HH:mm',
  'month-year': 'MMMM / YYYY',
  'date-time': 'DD/MM/YYYY - HH:mm',
  'day-of-week': 'ddd',
  'day-of-month': 'DD/MM',
  /** Below a chart. */
  tick: 'D/M',
}

const english = {
  ...vietnamese,
  'long-date': 'dddd, MMMM DD, YYYY',
  date: 'MM/DD/YYYY',
  'time-date': 'HH:mm - MM/DD/YYYY',
  'date-time': 'MM/DD/YYYY - HH:mm',
  tick: 'M/D',
}

export type DateFormat = keyof typeof vietnamese

/** The names of days and months come from the date library, which `dayjs.ts` gives each language. */
const FORMATS: Record<Language, Record<DateFormat, string>> = { en: english, vi: vietnamese }

export function formatDate(language: string, date: DateInput, format: DateFormat): string {
  const spoken = toLanguage(language)
  const text = dayjs(date || undefined)
    .locale(spoken)
    .format(FORMATS[spoken][format])
  // Dates open their label, and Vietnamese names of days and months are written small.
  return text.charAt(0).toUpperCase() + text.slice(1)
}
