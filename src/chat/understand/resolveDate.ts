import { MS_PER_DAY } from '@/core/analysis/dayPattern'
import { extractDate } from '@/core/analysis/extractDate'
import TranslateService from '@/core/translation/TranslateService'
import { dayjs } from '@/core/utils/dayjs'
import type { DateInput } from '@/core/utils/formatDate'

/**
 * Finds the date of a payment, and removes it from the text. "Yesterday" is the day before the message was written,
 * even if the message is processed later.
 */
export function resolveDate(text: string, writtenAt: DateInput) {
  const localTime = dayjs(writtenAt).utc(true).valueOf()
  const { date, dateless } = extractDate(text, localTime, TranslateService.language())
  if (date === undefined) return { dateless }
  // Subtract whole days, so that the time of day stays the same when daylight saving time starts or ends.
  const daysAgo = Math.round((localTime - date) / MS_PER_DAY)
  return { date: dayjs(writtenAt).subtract(daysAgo, 'day').valueOf(), dateless }
}
