import { DAY } from '@/core/reading/dayPattern'
import { findDate } from '@/core/reading/findDate'
import TranslateService from '@/core/translation/TranslateService'
import { dayjs } from '@/core/utils/dayjs'
import type { DateInput } from '@/core/utils/formatDate'

/** Midnight of the day that the clock shows, as if it stood in Greenwich. */
const toDay = (time?: DateInput) => dayjs(time).utc(true).startOf('day').valueOf()

/**
 * The server counts "yesterday" from the day on which it is asked. Without a connection that is later than the
 * day on which it was said.
 */
export function asOfSaying(date: DateInput, text: string, saidAt: DateInput): number {
  const dayBy = (time?: DateInput) =>
    findDate(text, toDay(time), TranslateService.language())?.date ?? 0
  const daysTooLate = Math.round((dayBy() - dayBy(saidAt)) / DAY)
  return dayjs(date).subtract(daysTooLate, 'day').valueOf()
}
