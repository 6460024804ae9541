import { getDayRange } from '@/core/utils/date'

type DayRangeOptions = Parameters<typeof getDayRange>[0]

/**
 * A period to choose from. Its key is also the key of its name. The bounds are worked out when they
 * are read, so that "today" is today after midnight, and are empty when the period has none.
 */
function period<Key extends string>(id: number, key: Key, range?: DayRangeOptions) {
  return {
    id,
    label: key,
    messageType: 'PERIOD' as const,
    key,
    get startDate(): string {
      return range ? getDayRange(range).startDate : ''
    },
    get endDate(): string {
      return range ? getDayRange(range).endDate : ''
    },
  }
}

/** Ids and positions are both relied on, and differ. */
export const TIME_LIST = [
  period(1, 'yesterday', { from: -1, to: -1 }),
  period(2, 'today', {}),
  period(3, 'last-week', { from: -1, to: -1, dateUnit: 'week', rangeUnit: 'isoWeek' }),
  period(16, 'this-week', { rangeUnit: 'isoWeek' }),
  period(4, 'last-7-days', { from: -6 }),
  period(5, 'last-month', { from: -1, to: -1, dateUnit: 'month', rangeUnit: 'month' }),
  period(6, 'this-month', { rangeUnit: 'month' }),
  period(7, 'last-30-days', { from: -29 }),
  period(8, 'last-quarter', { from: -1, to: -1, dateUnit: 'quarter', rangeUnit: 'quarter' }),
  period(9, 'this-quarter', { rangeUnit: 'quarter' }),
  period(10, 'last-90-days', { from: -89 }),
  period(11, 'last-year', { from: -1, to: -1, dateUnit: 'year', rangeUnit: 'year' }),
  period(12, 'last-365-days', { from: -364 }),
  period(13, 'this-year', { rangeUnit: 'year' }),
  period(14, 'all-the-time'),
  period(15, 'custom'),
] as const

export type PeriodKey = (typeof TIME_LIST)[number]['key']

/** A period as screens hold it: one of the list, or "custom" with the days that the user chose. */
export interface Period {
  id: number
  label: PeriodKey
  messageType: 'PERIOD'
  key: PeriodKey
  startDate: string
  endDate: string
}

export const TIME_OBJECT = Object.fromEntries(
  TIME_LIST.map((entry) => [entry.key, entry]),
) as Readonly<Record<PeriodKey, Readonly<Period>>>

/** What the assistant offers: all but the one that asks for dates. */
export const TIME_LIST_IN_CHAT: readonly Readonly<Period>[] = TIME_LIST.filter(
  ({ key }) => key !== 'custom',
)
