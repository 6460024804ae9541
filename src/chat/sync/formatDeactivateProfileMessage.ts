import type { DateFormat, DateInput } from '@/core/utils/formatDate'

export type FormatDate = (date: DateInput, format: DateFormat) => string

/** A notice of the server carries a date as "{{name=milliseconds}}"; other braces are somebody's text. */
const datePlaceholder = /{{[^{}=]*=\s*(\d{1,15})\s*}}/

export const formatDeactivateProfileMessage = (text: string, formatDate: FormatDate) =>
  text.replace(datePlaceholder, (_, time) => formatDate(new Date(Number(time)), 'date'))
