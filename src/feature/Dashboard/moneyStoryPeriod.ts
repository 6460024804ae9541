import { TIME_OBJECT } from '@/core/constants'
import { dateToTimestamp } from '@/core/utils/date'
import type { TimeRange } from '@/data/dashboard/DashboardQueryKeys'

/** The selectable periods, in the order of their buttons. */
export const STORY_PERIODS = ['this-month', 'this-week', 'today'] as const

export type StoryPeriodKey = (typeof STORY_PERIODS)[number]

interface StoryPeriod {
  key: StoryPeriodKey
  range: TimeRange
}

/** Returns a period with its dates as of today. After midnight, it must be called again. */
export function getMoneyStoryPeriod(key: StoryPeriodKey): StoryPeriod {
  const { startDate, endDate } = TIME_OBJECT[key]
  return { key, range: { from: dateToTimestamp(startDate), to: dateToTimestamp(endDate) } }
}
