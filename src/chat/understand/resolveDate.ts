import { cutDate } from '@/core/reading/cutDate'
import { DAY } from '@/core/reading/dayPattern'
import TranslateService from '@/core/translation/TranslateService'
import { dayjs } from '@/core/utils/dayjs'
import type { DateInput } from '@/core/utils/formatDate'

/**
 * Finds when something was paid, and removes the day from the text. "Yesterday" is the day before the message was
 * written, even if it is processed later.
 */
export function resolveDate(text: string, writtenAt: DateInput) {
  const localTime = dayjs(writtenAt).utc(true).valueOf()
  const { date, dateless } = cutDate(text, localTime, TranslateService.language())
  if (date === undefined) return { dateless }
  // Subtract whole days, so that a change to daylight saving time does not change the hour.
  const daysAgo = Math.round((localTime - date) / DAY)
  return { date: dayjs(writtenAt).subtract(daysAgo, 'day').valueOf(), dateless }
}
