/*
 * Shows a date wheel under a title button that switches back to the other calendar view. The
 * selected date stays with the parent, which receives each change and passes the new value down as
 * `currentDate`.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DateWheel } from '@/components/Wheel/DateWheel'
import { MONTH_VIEW_HEIGHT } from './calendarSize'
import { MonthTitleButton } from './MonthTitleButton'

interface WheelDatePickerProps {
  /** The start or end date that the user is changing, or an empty string. */
  currentDate: string
  onChange: (date: Date) => void
  onChangeTypeCalendar: () => void
}

export function WheelDatePicker({
  currentDate,
  onChange,
  onChangeTypeCalendar,
}: WheelDatePickerProps) {
  // The initializer runs only on mount, so the fallback keeps one value while `currentDate` is
  // empty. Calling `new Date()` during render would give the wheel a new time on each render.
  const [openedAt] = useState(() => new Date())
  const date = currentDate ? new Date(currentDate) : openedAt

  return (
    <View style={styles.view}>
      <MonthTitleButton month={date} icon="chevron_up" onPress={onChangeTypeCalendar} />
      <View style={styles.wheel}>
        <DateWheel date={date} onChange={onChange} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  view: { height: MONTH_VIEW_HEIGHT },
  wheel: { flex: 1, justifyContent: 'center' },
})
