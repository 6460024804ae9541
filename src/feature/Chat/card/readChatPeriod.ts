import { type Period, type PeriodKey, TIME_OBJECT } from '@/core/constants'
import type { ChatPeriod } from '@/core/types/chatPayloads'
import { dayjs } from '@/core/utils/dayjs'

const isPeriodKey = (key: string): key is PeriodKey => Object.hasOwn(TIME_OBJECT, key)

function toText(date: ChatPeriod['from']) {
  const read = dayjs(date || null)
  return read.isValid() ? read.toISOString() : ''
}

/**
 * The period of a card, with the days that it had when it was asked for. All time has none, whatever the
 * record holds in their place.
 */
export function readChatPeriod(period?: ChatPeriod | null): Period {
  const key = period?.key || period?.code || ''
  if (!isPeriodKey(key) || key === 'all-the-time') return TIME_OBJECT['all-the-time']
  return { ...TIME_OBJECT[key], startDate: toText(period?.from), endDate: toText(period?.to) }
}
