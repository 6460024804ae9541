/*
 * Shows three ways to pick a date and writes the results into the captions. The range picker and
 * the calendar share one range, so a period chosen in the calendar also reaches the picker. The
 * date panel has a date of its own.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { TIME_LIST, TIME_OBJECT } from '@/core/constants/dateRanges'
import { SCALEWIDTH } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'
import { CalendarModal, DatePickerModal, DateRangePicker } from '@/shell/sharedComponents'
import { Specimen } from '../Specimen'

export default function DatePickers() {
  const { t, dateFormatter } = useTranslate()
  // The calendar replaces only the start and end date and copies the other fields from the current
  // range. An empty date appears as a dash in the caption.
  const [range, setRange] = useState(TIME_OBJECT['this-month'])
  const [date, setDate] = useState(new Date())
  // The panel is open from the start, while the calendar waits for its button.
  const [isOpen, setIsOpen] = useState(true)
  const [isCalendarOpen, setIsCalendarOpen] = useState(false)

  return (
    <>
      <Specimen name={`period: ${range.startDate || '–'} to ${range.endDate || '–'}`}>
        <DateRangePicker
          label={t('filter.dateRange')}
          // Many callers pass a new object on every render, so this example does too.
          currentRange={{ ...range }}
          onChangeRange={setRange}
          timeLists={TIME_LIST}
        />
      </Specimen>
      <Specimen name="calendar for a period">
        <Button secondary label={t('control.calendar')} onPress={() => setIsCalendarOpen(true)} />
        <CalendarModal
          isVisible={isCalendarOpen}
          close={() => setIsCalendarOpen(false)}
          onSelectDateCustom={(startDate, endDate) => setRange({ ...range, startDate, endDate })}
        />
      </Specimen>
      <Specimen name={`date panel: ${dateFormatter(date, 'long-date')}`}>
        <Button
          secondary
          label={t('transaction.dateTransaction')}
          onPress={() => setIsOpen(true)}
        />
        <View style={styles.screen}>
          <DatePickerModal
            isVisible={isOpen}
            date={date}
            onClose={() => setIsOpen(false)}
            onDone={(day) => {
              // Visibility is controlled from here, so this has to store the day and also clear
              // the flag. `onClose` only clears the flag, which leaves the earlier date in place.
              setDate(day)
              setIsOpen(false)
            }}
          />
        </View>
      </Specimen>
    </>
  )
}

/**
 * Reserves the same room whether the panel is open or not.
 */
const styles = StyleSheet.create({ screen: { height: SCALEWIDTH(70) } })
