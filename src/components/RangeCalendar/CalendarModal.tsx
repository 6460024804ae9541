/*
 * Shows a dialog for choosing a period, with one of two pickers between a header and a footer.
 * `useCalendar` supplies the dates, the mode flags and the handlers, and this component only hands
 * them to the parts. Both pickers report through the same `onDayPress`, so switching between them
 * changes the view but not the path of the data.
 */
import { StyleSheet, View } from 'react-native'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { COLORS } from '@/core/constants/colors'
import DeviceScale, { pxScale, SPACING } from '@/core/constants/deviceScale'
import { CalendarCustom } from './CalendarCustom'
import { FooterModal } from './FooterModal'
import { HeaderModal } from './HeaderModal'
import { type UseCalendarOptions, useCalendar } from './useCalendar'
import { WheelDatePicker } from './WheelDatePicker'

export interface CalendarModalProps extends UseCalendarOptions {
  isVisible: boolean
}

/** Chooses the first and the last day of a period. */
export function CalendarModal({ isVisible, ...options }: CalendarModalProps) {
  // Runs even while `isVisible` is false, because hooks must be called on each render.
  const calendar = useCalendar(options)
  const { startDate, endDate, isStartDatePicked, isWheel, onCancel } = calendar
  // The end of the period that is being edited. Both pickers receive it, but only `CalendarCustom`
  // also gets the whole period.
  const currentDate = isStartDatePicked ? startDate : endDate

  // A press on the backdrop and the footer's `close` both run `onCancel`; only `onDone` takes
  // another path.
  return (
    <ModalManager isVisible={isVisible} onBackdropPress={onCancel}>
      <View style={styles.box}>
        <HeaderModal {...calendar} />
        {isWheel ? (
          <WheelDatePicker
            currentDate={currentDate}
            onChange={calendar.onDayPress}
            onChangeTypeCalendar={calendar.onChangeTypeCalendar}
          />
        ) : (
          <CalendarCustom
            startDate={startDate}
            endDate={endDate}
            currentDate={currentDate}
            onDayPress={calendar.onDayPress}
            onChangeTypeCalendar={calendar.onChangeTypeCalendar}
          />
        )}
        <FooterModal close={onCancel} onDone={calendar.onDone} />
      </View>
    </ModalManager>
  )
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    width: DeviceScale.isTablet() ? pxScale.wp(480) : '100%',
    gap: SPACING.SPACING_12,
    padding: SPACING.SPACING_16,
    borderRadius: SPACING.SPACING_16,
    backgroundColor: COLORS.NEUTRAL0,
  },
})
