/*
 * Keeps a local copy of the parent's period and two visibility flags, one for the list of periods
 * and one for the calendar. A selection changes the copy, and an effect then reports it to the
 * parent.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { type Period, TIME_OBJECT } from '@/core/constants/dateRanges'
import { useTranslate } from '@/core/translation/useTranslate'
import { deepEqual } from '@/core/utils/deepEqual'

/**
 * Holds the selected period and the state of its dialogs. Calls `onChangeRange` at first and after every
 * change.
 */
export function useDateRange(
  currentRange: Period | undefined,
  onChangeRange: (range: Period) => void,
) {
  const { t, dateFormatter } = useTranslate()
  const [selectedDate, setSelectedDate] = useState(currentRange)
  const [previousRange, setPreviousRange] = useState(currentRange)
  const [isVisibleDateRange, setIsVisibleDateRange] = useState(false)
  const [isVisibleCalendar, setIsVisibleCalendar] = useState(false)

  // Compares by value, because parents may create a new object on every render. That would cause an endless loop.
  if (!deepEqual(currentRange, previousRange)) {
    setPreviousRange(currentRange)
    // A parent that stores the reported period passes an equal one back. Keeping the old object
    // then stops the effect from reporting it again.
    if (!deepEqual(currentRange, selectedDate)) setSelectedDate(currentRange)
  }

  // Calls the latest callback without being a dependency, so a new function on each render does
  // not repeat the report.
  const report = useEffectEvent(onChangeRange)
  useEffect(() => {
    if (selectedDate) report(selectedDate)
  }, [selectedDate])

  const onCloseDateRange = () => setIsVisibleDateRange(false)
  const onVisibleCalendar = () => setIsVisibleCalendar(!isVisibleCalendar)

  const onSelectItem = (period: Period) => {
    if (period.key === 'custom') {
      // A custom period has no dates yet, so nothing is selected and the list stays open behind
      // the calendar.
      onVisibleCalendar()
      return
    }
    setSelectedDate(period)
    onCloseDateRange()
  }

  const onSelectItemCustom = (startDate: string, endDate: string) => {
    setSelectedDate({ ...TIME_OBJECT.custom, startDate, endDate })
    // This is a toggle, so it closes the calendar only if it is open.
    onVisibleCalendar()
    onCloseDateRange()
  }

  return {
    selectedDate,
    isVisibleDateRange,
    isVisibleCalendar,
    dateRangeLabel: formatRangeLabel(),
    onOpenDateRange: () => setIsVisibleDateRange(true),
    onCloseDateRange,
    onVisibleCalendar,
    onSelectItem,
    onSelectItemCustom,
  }

  function formatRangeLabel() {
    if (!selectedDate) return ''
    if (selectedDate.key !== 'custom') return t(selectedDate.label)
    return [selectedDate.startDate, selectedDate.endDate]
      .map((date) => dateFormatter(date, 'date'))
      .join(' - ')
  }
}
