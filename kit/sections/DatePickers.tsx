import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { DatePickerModal } from '@/components/DatePickerModal/DatePickerModal'
import { DateRangePicker } from '@/components/DateRangePicker/DateRangePicker'
import { TIME_LIST, TIME_OBJECT } from '@/core/constants/dateRanges'
import { SCALEWIDTH } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'
import { Specimen } from '../Specimen'

export default function DatePickers() {
  const { t, dateFormatter } = useTranslate()
  const [range, setRange] = useState(TIME_OBJECT['this-month'])
  const [date, setDate] = useState(new Date())
  const [isOpen, setIsOpen] = useState(true)

  return (
    <>
      <Specimen name={`period: ${range.startDate || '–'} to ${range.endDate || '–'}`}>
        <DateRangePicker
          label={t('filter.dateRange')}
          // A new object on every render, as many callers pass one.
          currentRange={{ ...range }}
          onChangeRange={setRange}
          timeLists={TIME_LIST}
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
              setDate(day)
              setIsOpen(false)
            }}
          />
        </View>
      </Specimen>
    </>
  )
}

const styles = StyleSheet.create({ screen: { height: SCALEWIDTH(70) } })
