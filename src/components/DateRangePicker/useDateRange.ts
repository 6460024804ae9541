import { useEffect, useEffectEvent, useState } from 'react'
import { type Period, TIME_OBJECT } from '@/core/constants/dateRanges'
import { useTranslate } from '@/core/translation/useTranslate'
import { deepEqual } from '@/core/utils/deepEqual'

/** Holds the chosen period and reports it at first and after every change. */
export function useDateRange(
  currentRange: Period | undefined,
  onChangeRange: (range: Period) => void,
) {
  const { t, dateFormatter } = useTranslate()
  const [selectedDate, setSelectedDate] = useState(currentRange)
  const [ownersRange, setOwnersRange] = useState(currentRange)
  const [isVisibleDateRange, setIsVisibleDateRange] = useState(false)
  const [isVisibleCalendar, setIsVisibleCalendar] = useState(false)

  // Compared by value: the owner may make a new object at each draw, and each report draws it anew.
  if (!deepEqual(currentRange, ownersRange)) {
    setOwnersRange(currentRange)
    if (!deepEqual(currentRange, selectedDate)) setSelectedDate(currentRange)
  }

  const report = useEffectEvent(onChangeRange)
  useEffect(() => {
    if (selectedDate) report(selectedDate)
  }, [selectedDate])

  const onCloseDateRange = () => setIsVisibleDateRange(false)
  const onVisibleCalendar = () => setIsVisibleCalendar(!isVisibleCalendar)

  const onSelectItem = (period: Period) => {
    if (period.key === 'custom') {
      onVisibleCalendar()
      return
    }
    setSelectedDate(period)
    onCloseDateRange()
  }

  const onSelectItemCustom = (startDate: string, endDate: string) => {
    setSelectedDate({ ...TIME_OBJECT.custom, startDate, endDate })
    onVisibleCalendar()
    onCloseDateRange()
  }

  return {
    selectedDate,
    isVisibleDateRange,
    isVisibleCalendar,
    dateRangeLabel: rangeLabel(),
    onOpenDateRange: () => setIsVisibleDateRange(true),
    onCloseDateRange,
    onVisibleCalendar,
    onSelectItem,
    onSelectItemCustom,
  }

  function rangeLabel() {
    if (!selectedDate) return ''
    if (selectedDate.key !== 'custom') return t(selectedDate.label)
    return [selectedDate.startDate, selectedDate.endDate]
      .map((date) => dateFormatter(date, 'date'))
      .join(' - ')
  }
}
