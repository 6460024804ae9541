import type { StyleProp, ViewStyle } from 'react-native'
import { FieldButton } from '@/components/FieldButton/FieldButton'
import { useTranslate } from '@/core/translation/useTranslate'
import type { DateInput } from '@/core/utils/formatDate'

interface DatePickerProps {
  label: string
  /** Today unless given. */
  date?: DateInput
  /** The date wheel is there. */
  isOpen: boolean
  /** Opens the date wheel. */
  onPress?: () => void
  /** Of the frame. */
  style?: StyleProp<ViewStyle>
}

/** The field of a date, which is chosen on a wheel. */
export function DatePicker({ label, date, isOpen, onPress, style }: DatePickerProps) {
  const { dateFormatter } = useTranslate()

  return (
    <FieldButton
      label={label}
      value={dateFormatter(date, 'date')}
      icon="calendar"
      isExpanded={isOpen}
      onPress={onPress}
      style={style}
    />
  )
}
