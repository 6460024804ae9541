import { cutDate } from '@/core/reading/cutDate'
import { DAY } from '@/core/reading/dayPattern'
import TranslateService from '@/core/translation/TranslateService'
import { dayjs } from '@/core/utils/dayjs'
import type { DateInput } from '@/core/utils/formatDate'

/**
 * Finds when something was paid, and removes the day from the text. "Yesterday" is the day before the message was
 * written, even if it is processed later.
 */
export function readDate(text: string, writtenAt: DateInput) {
  const clock = dayjs(writtenAt).utc(true).valueOf()
  const { date, dateless } = cutDate(text, clock, TranslateService.language())
  if (date === undefined) return { dateless }
  // Whole days, so that the time stays the same when the clocks have changed in between.
  const daysAgo = Math.round((clock - date) / DAY)
  return { date: dayjs(writtenAt).subtract(daysAgo, 'day').valueOf(), dateless }
}
