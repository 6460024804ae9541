import type { ConfigType } from 'dayjs'
import { dayjs } from './dayjs'

/** A moment: milliseconds, an ISO 8601 text or a date object. Whatever is empty means now. */
export type DateInput = ConfigType

const vietnamese = {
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
}

const english = {
  ...vietnamese,
  'long-date': 'dddd, MMMM DD, YYYY',
  date: 'MM/DD/YYYY',
  'time-date': 'HH:mm - MM/DD/YYYY',
  'date-time': 'MM/DD/YYYY - HH:mm',
}

export type DateFormat = keyof typeof vietnamese

export function formatDate(language: string, date: DateInput, format: DateFormat): string {
  const isEnglish = language === 'en'
  const text = dayjs(date || undefined)
    .locale(isEnglish ? 'en' : 'vi')
    .format((isEnglish ? english : vietnamese)[format])
  // Dates open their label, and Vietnamese names of days and months are written small.
  return text.charAt(0).toUpperCase() + text.slice(1)
}
