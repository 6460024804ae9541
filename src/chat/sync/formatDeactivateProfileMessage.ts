import type { DateFormat, DateInput } from '@/core/utils/formatDate'

export type DateFormatter = (date: DateInput, format: DateFormat) => string

/** Matches the date in a notice, which has the form "{{name=milliseconds}}". Other braces belong to the text. */
const DATE_PLACEHOLDER = /{{[^{}=]*=\s*(\d{1,15})\s*}}/

/** Replaces the date placeholder in a notice from the server with the formatted date. */
export const formatDeactivateProfileMessage = (text: string, formatDate: DateFormatter) =>
  text.replace(DATE_PLACEHOLDER, (_, time) => formatDate(new Date(Number(time)), 'date'))
