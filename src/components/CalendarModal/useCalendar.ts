import { useState } from 'react'
import { showToast } from '@/components/ToastMessage/showToast'
import { useTranslate } from '@/core/translation/useTranslate'
import { dayjs } from '@/core/utils/dayjs'
import { findRangeError } from './findRangeError'

export interface UseCalendarOptions {
  close: () => void
  /** Receives the first moment of the first day and the last moment of the last day. */
  onSelectDateCustom: (startDate: string, endDate: string) => void
}

const AT_OPENING = {
  /** ISO 8601 texts, empty until a day is chosen. */
  startDate: '',
  endDate: '',
  /** The field that a pressed day fills: the start or else the end. */
  isStartDatePicked: true,
  errStartDate: false,
  errEndDate: false,
  isWheel: false,
}

/** The state of the calendar that chooses a period. Each opening starts empty. */
export function useCalendar({ close, onSelectDateCustom }: UseCalendarOptions) {
  const { t } = useTranslate()
  const [state, setState] = useState(AT_OPENING)
  const { startDate, endDate, isStartDatePicked, isWheel } = state

  const change = (next: Partial<typeof AT_OPENING>) =>
    setState({ ...state, errStartDate: false, errEndDate: false, ...next })

  const onDayPress = (date: string | Date) => {
    const day = dayjs(date)
    change(
      isStartDatePicked
        ? { startDate: day.startOf('day').toISOString() }
        : { endDate: day.endOf('day').toISOString() },
    )
  }

  const onCancel = () => {
    close()
    setState(AT_OPENING)
  }

  const onDone = () => {
    const error = findRangeError(startDate, endDate)
    if (error) {
      showToast({ type: 'error', text1: t(error.message) })
      change({ errStartDate: error.isStart, errEndDate: error.isEnd })
      return
    }
    onSelectDateCustom(startDate, endDate)
    setState(AT_OPENING)
  }

  return {
    ...state,
    onDayPress,
    onSelectStartDate: () => change({ isStartDatePicked: true }),
    onSelectEndDate: () => change({ isStartDatePicked: false }),
    onChangeTypeCalendar: () => setState({ ...state, isWheel: !isWheel }),
    onCancel,
    onDone,
  }
}
