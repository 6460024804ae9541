/*
 * Lets the user pick a day on a wheel and confirm or cancel it. The outer component handles
 * visibility and works out the first day, while the inner panel holds the day being chosen. That
 * day reaches the caller only through `onDone`, so turning the wheel alone changes nothing
 * outside.
 */
import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { DateWheel } from '@/components/Wheel/DateWheel'
import { WHEEL_COLUMN } from '@/components/Wheel/wheelSize'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { useRestoreFocus } from '@/core/platform/useRestoreFocus'
import { useTranslate } from '@/core/translation/useTranslate'
import { dayjs } from '@/core/utils/dayjs'
import type { DateInput } from '@/core/utils/formatDate'

interface DatePickerModalProps {
  isVisible: boolean
  onClose: () => void
  /** Receives the start of the selected day. The caller must then hide the panel. */
  onDone: (date: Date) => void
  /** The day that is selected at first. Defaults to today. */
  date?: DateInput
  style?: StyleProp<ViewStyle>
}

/** A panel for selecting a date. It covers the bottom of its parent. */
export function DatePickerModal({ isVisible, date, ...panel }: DatePickerModalProps) {
  // Hiding the panel unmounts it, which discards an unconfirmed day. The next opening starts from
  // `date` again.
  if (!isVisible) return null
  // An empty `date` becomes undefined, which dayjs reads as now, whereas null would give an
  // invalid date. Rounding to the start of the day also keeps the key below stable: renders at
  // 14:35 and 14:36 both give midnight. With the exact time, a new render could reset the wheel
  // while the user is turning it.
  const firstDay = dayjs(date || undefined).startOf('day')
  // The key resets the wheel when `date` changes.
  return <DatePanel key={firstDay.valueOf()} {...panel} firstDay={firstDay.toDate()} />
}

interface DatePanelProps extends Pick<DatePickerModalProps, 'onClose' | 'onDone' | 'style'> {
  firstDay: Date
}

function DatePanel({ firstDay, onClose, onDone, style }: DatePanelProps) {
  const { t } = useTranslate()
  // `firstDay` is read only on mount, so a later value takes effect only because the key remounts
  // this component.
  const [day, setDay] = useState(firstDay)
  useRestoreFocus()

  return (
    <View style={[styles.panel, style]}>
      <View style={styles.bar}>
        <Touchable hitSlop={SPACING.SPACING_8} onPress={onClose}>
          <Text type="h5" color={COLORS.NEUTRAL50}>
            {t('transaction.cancel')}
          </Text>
        </Touchable>
        <Touchable hitSlop={SPACING.SPACING_8} onPress={() => onDone(day)}>
          <Text type="h5" color={COLORS.INFO50}>
            {t('transaction.done')}
          </Text>
        </Touchable>
      </View>
      <DateWheel date={day} onChange={setDay} />
    </View>
  )
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: SPACING.SPACING_4,
    padding: SPACING.SPACING_16,
    backgroundColor: COLORS.NEUTRAL0,
    boxShadow: '0 -4px 16px rgba(31, 41, 51, 0.12)',
  },
  bar: { ...WHEEL_COLUMN, flexDirection: 'row', justifyContent: 'space-between' },
})
