import { useState } from 'react'
import { showToast } from '@/components/ToastMessage/showToast'
import { useTranslate } from '@/core/translation/useTranslate'
import { dayjs } from '@/core/utils/dayjs'
import { validateDateRange } from './validateDateRange'

export interface UseCalendarOptions {
  close: () => void
  /** Receives the start of the first day and the end of the last day. */
  onSelectDateCustom: (startDate: string, endDate: string) => void
}

const INITIAL_STATE = {
  /** ISO 8601, or an empty string until the user selects a day. */
  startDate: '',
  endDate: '',
  /** Whether pressing a day changes the start date. Otherwise, it changes the end date. */
  isStartDatePicked: true,
  errStartDate: false,
  errEndDate: false,
  isWheel: false,
}

/** Holds the state of the calendar dialog. Resets it when the dialog closes. */
export function useCalendar({ close, onSelectDateCustom }: UseCalendarOptions) {
  const { t } = useTranslate()
  const [state, setState] = useState(INITIAL_STATE)
  const { startDate, endDate, isStartDatePicked, isWheel } = state

  const change = (next: Partial<typeof INITIAL_STATE>) =>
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
    setState(INITIAL_STATE)
  }

  const onDone = () => {
    const error = validateDateRange(startDate, endDate)
    if (error) {
      showToast({ type: 'error', text1: t(error.message) })
      change({ errStartDate: error.isStart, errEndDate: error.isEnd })
      return
    }
    onSelectDateCustom(startDate, endDate)
    setState(INITIAL_STATE)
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
