import { type Period, type PeriodKey, TIME_OBJECT } from '@/core/constants'
import type { ChatPeriod } from '@/core/types/chatPayloads'
import { dayjs } from '@/core/utils/dayjs'

const isPeriodKey = (key: string): key is PeriodKey => Object.hasOwn(TIME_OBJECT, key)

function toIsoString(date: ChatPeriod['from']) {
  const parsedDate = dayjs(date || null)
  return parsedDate.isValid() ? parsedDate.toISOString() : ''
}

/**
 * Converts the period in a message. Keeps the dates from the message, so that "today" remains the
 * day on which the card was created. "All time" never has dates.
 */
export function convertChatPeriod(period?: ChatPeriod | null): Period {
  const key = period?.key || period?.code || ''
  if (!isPeriodKey(key) || key === 'all-the-time') return TIME_OBJECT['all-the-time']
  return {
    ...TIME_OBJECT[key],
    startDate: toIsoString(period?.from),
    endDate: toIsoString(period?.to),
  }
}
