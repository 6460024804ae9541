import type { ConfigType } from 'dayjs'
import { type Language, toSupportedLanguage } from '@/core/constants/languages'
import { dayjs } from './dayjs'

/** A timestamp in milliseconds, an ISO 8601 string or a date object. An empty value means now. */
export type DateInput = ConfigType

const vietnamese = {
  /** Day first, even in English. Prefer "date", which uses the order of the language. */
  'full-date': 'DD/MM/YYYY',
  month: 'MMMM YYYY',
  'month-name': 'MMMM',
  /** For calculations and queries. Do not show it to users. */
  calc: 'YYYY-MM-DD',
  'long-date': 'dddd, DD MMMM, YYYY',
  date: 'DD/MM/YYYY',
  'time-date': 'HH:mm - DD/MM/YYYY',
  time: 'HH:mm',
  'month-year': 'MMMM / YYYY',
  'date-time': 'DD/MM/YYYY - HH:mm',
  'day-of-week': 'ddd',
  'day-of-month': 'DD/MM',
  /** For the labels on the axis of a chart. */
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

const FORMATS: Record<Language, Record<DateFormat, string>> = { en: english, vi: vietnamese }

export function formatDate(language: string, date: DateInput, format: DateFormat): string {
  const supportedLanguage = toSupportedLanguage(language)
  const text = dayjs(date || undefined)
    .locale(supportedLanguage)
    .format(FORMATS[supportedLanguage][format])
  // Vietnamese names of days and months are lower case, but dates appear at the start of labels.
  return text.charAt(0).toUpperCase() + text.slice(1)
}
