import type { StyleProp, ViewStyle } from 'react-native'
import { PickerField } from '@/components/PickerField/PickerField'
import { useTranslate } from '@/core/translation/useTranslate'
import type { DateInput } from '@/core/utils/formatDate'

interface DatePickerProps {
  label: string
  /** Defaults to today. */
  date?: DateInput
  /** Whether the date wheel is open. */
  isOpen: boolean
  /** Opens the date wheel. */
  onPress?: () => void
  /** Style of the frame. */
  style?: StyleProp<ViewStyle>
}

/** Field that shows a date. Pressing it opens a wheel to select another date. */
export function DatePicker({ label, date, isOpen, onPress, style }: DatePickerProps) {
  const { dateFormatter } = useTranslate()

  return (
    <PickerField
      label={label}
      value={dateFormatter(date, 'date')}
      icon="calendar"
      isExpanded={isOpen}
      onPress={onPress}
      style={style}
    />
  )
}
