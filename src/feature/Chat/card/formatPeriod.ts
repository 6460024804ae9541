import type { PeriodKey } from '@/core/constants'
import type { useTranslate } from '@/core/translation/useTranslate'
import type { DateInput } from '@/core/utils/formatDate'

type Translation = Pick<ReturnType<typeof useTranslate>, 't' | 'dateFormatter'>

interface PeriodDates {
  label: PeriodKey
  startDate?: DateInput
  endDate?: DateInput
}

/**
 * Formats a period, such as "Today (06/01/2026)" or "This month (06/01/2026 - 06/30/2026)". Returns
 * only the name if there are no dates.
 */
export function formatPeriod(
  { label, startDate, endDate }: PeriodDates,
  { t, dateFormatter }: Translation,
) {
  const isDay = label === 'today' || label === 'yesterday'
  const days = (isDay ? [startDate] : [startDate, endDate]).filter(Boolean)
  const dates = new Set(days.map((day) => dateFormatter(day, 'date')))
  return dates.size > 0 ? `${t(label)} (${[...dates].join(' - ')})` : t(label)
}
