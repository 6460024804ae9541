/*
 * Lets a wheel edit a moment held in local state and passes it on only when the user taps the
 * confirm button. Turning the wheel alone tells the parent nothing.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { TimeWheel } from '@/components/Wheel/TimeWheel'
import { SPACING } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'
import { dayjs } from '@/core/utils/dayjs'
import type { DateInput } from '@/core/utils/formatDate'

export interface TimePickerProps {
  timeOptions?: { currentDate?: DateInput }
  /** Receives the selected time as an ISO 8601 string. */
  onChange: (moment: string) => void
}

/** Lets the user select the time of a reminder. The default is 21:00. */
export function TimePicker({ timeOptions, onChange }: TimePickerProps) {
  const { t } = useTranslate()
  // The function form computes the start value on the first render only. The default is 21:00
  // today, even if that has already passed.
  const [moment, setMoment] = useState(() =>
    dayjs(timeOptions?.currentDate ?? dayjs().startOf('day').hour(21)).toDate(),
  )

  return (
    <View style={styles.panel}>
      <TimeWheel date={moment} onChange={setMoment} />
      <Button label={t('notification.confirm')} onPress={() => onChange(moment.toISOString())} />
    </View>
  )
}

/**
 * The string from toISOString is in UTC, so 21:00 chosen at UTC+7 is reported as 14:00Z.
 */
const styles = StyleSheet.create({
  panel: {
    gap: SPACING.SPACING_8,
    paddingTop: SPACING.SPACING_20,
    paddingHorizontal: SPACING.SPACING_20,
  },
})
