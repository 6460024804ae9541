/*
 * Connects the parts of the period dialog to the state in `useCalendar`. The header selects which
 * of the two dates is being changed, and the calendar or the wheel edits that date through the
 * same `onDayPress`. Switching between the two views therefore keeps the dates.
 */
import { StyleSheet } from 'react-native'
import { ModalCard } from '@/components/ModalManager/ModalCard'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { SPACING } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'
import { CalendarCustom } from './CalendarCustom'
import { FooterModal } from './FooterModal'
import { HeaderModal } from './HeaderModal'
import { type UseCalendarOptions, useCalendar } from './useCalendar'
import { WheelDatePicker } from './WheelDatePicker'

interface CalendarModalProps extends UseCalendarOptions {
  isVisible: boolean
}

/** A dialog for selecting the first and the last day of a period. */
export function CalendarModal({ isVisible, ...options }: CalendarModalProps) {
  const { t } = useTranslate()
  // The hook receives everything except `isVisible`, so it is not told when the dialog opens or
  // closes.
  const calendar = useCalendar(options)
  const { startDate, endDate, isStartDatePicked, isWheel, onCancel } = calendar
  // The one date that the user is changing. Selecting the other field in the header changes this
  // value, and the calendar or wheel follows.
  const currentDate = isStartDatePicked ? startDate : endDate

  return (
    <ModalManager isVisible={isVisible} label={t('control.calendar')} onBackdropPress={onCancel}>
      <ModalCard
        footer={<FooterModal close={onCancel} onDone={calendar.onDone} />}
        style={styles.content}
      >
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
      </ModalCard>
    </ModalManager>
  )
}

/**
 * There is no bottom padding, because the footer adds its own space above its buttons.
 */
const styles = StyleSheet.create({
  content: { gap: SPACING.SPACING_12, padding: SPACING.SPACING_16, paddingBottom: 0 },
})
