import { type Period, type PeriodKey, TIME_OBJECT } from '@/core/constants'
import type { ChatPeriod } from '@/core/types/chatPayloads'
import { dayjs } from '@/core/utils/dayjs'

const isPeriodKey = (key: string): key is PeriodKey => Object.hasOwn(TIME_OBJECT, key)

function toIsoString(date: ChatPeriod['from']) {
  const parsedDate = dayjs(date || null)
  return parsedDate.isValid() ? parsedDate.toISOString() : ''
}

/**
 * Returns the period of a card with the dates from when the card was created. "All time" has no
 * dates, even if the message has some.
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
