import { getDayRange } from '@/core/utils/date'

type DayRangeOptions = Parameters<typeof getDayRange>[0]

/**
 * Creates a period that users can select, such as "last week". Its dates are getters, because "today" changes
 * at midnight. A period without a range has empty dates.
 */
function createPeriod<Key extends string>(id: number, key: Key, range?: DayRangeOptions) {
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

/** The periods that users can select. Callers rely on the positions and ids, so do not reorder them. */
export const TIME_LIST = [
  createPeriod(1, 'yesterday', { from: -1, to: -1 }),
  createPeriod(2, 'today', {}),
  createPeriod(3, 'last-week', { from: -1, to: -1, dateUnit: 'week', rangeUnit: 'isoWeek' }),
  createPeriod(16, 'this-week', { rangeUnit: 'isoWeek' }),
  createPeriod(4, 'last-7-days', { from: -6 }),
  createPeriod(5, 'last-month', { from: -1, to: -1, dateUnit: 'month', rangeUnit: 'month' }),
  createPeriod(6, 'this-month', { rangeUnit: 'month' }),
  createPeriod(7, 'last-30-days', { from: -29 }),
  createPeriod(8, 'last-quarter', { from: -1, to: -1, dateUnit: 'quarter', rangeUnit: 'quarter' }),
  createPeriod(9, 'this-quarter', { rangeUnit: 'quarter' }),
  createPeriod(10, 'last-90-days', { from: -89 }),
  createPeriod(11, 'last-year', { from: -1, to: -1, dateUnit: 'year', rangeUnit: 'year' }),
  createPeriod(12, 'last-365-days', { from: -364 }),
  createPeriod(13, 'this-year', { rangeUnit: 'year' }),
  createPeriod(14, 'all-the-time'),
  createPeriod(15, 'custom'),
] as const

export type PeriodKey = (typeof TIME_LIST)[number]['key']

/** A selected period: one of `TIME_LIST`, or "custom" with the dates that the user chose. */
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

/** The periods that the assistant offers. "custom" is left out because it needs a date picker. */
export const TIME_LIST_IN_CHAT: readonly Readonly<Period>[] = TIME_LIST.filter(
  ({ key }) => key !== 'custom',
)
