import { StyleSheet, View } from 'react-native'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { modalCard } from '@/components/ModalManager/modalCard'
import { SPACING } from '@/core/constants/deviceScale'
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
  const calendar = useCalendar(options)
  const { startDate, endDate, isStartDatePicked, isWheel, onCancel } = calendar
  const currentDate = isStartDatePicked ? startDate : endDate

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
  box: { ...modalCard, gap: SPACING.SPACING_12, padding: SPACING.SPACING_16 },
})
