/*
 * Shows one date of the period as a tab, or its placeholder while the date is empty. The parent
 * decides whether it is active or has an error.
 */
import { StyleSheet } from 'react-native'
import { FittedText } from '@/components/FittedText/FittedText'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'

interface DateFieldProps {
  placeholder: string
  date: string
  isActive: boolean
  hasError: boolean
  onPress: () => void
}

export function DateField({ placeholder, date, isActive, hasError, onPress }: DateFieldProps) {
  const { dateFormatter } = useTranslate()
  // Once a date is shown, the placeholder is no longer visible, so the accessibility label puts it
  // before the date to tell the two fields apart.
  const text = date ? dateFormatter(date, 'date') : placeholder

  return (
    <Touchable
      accessibilityRole="tab"
      accessibilityLabel={date ? `${placeholder}: ${text}` : placeholder}
      accessibilityState={{ selected: isActive }}
      onPress={onPress}
      style={[styles.field, isActive && styles.active, hasError && styles.error]}
    >
      {date ? (
        <FittedText type="h4" centered text={text} />
      ) : (
        <Text type="h4" centered gray numberOfLines={1}>
          {text}
        </Text>
      )}
    </Touchable>
  )
}

/**
 * The transparent border reserves its 2 points, so the text does not move when the field becomes
 * active. `error` comes last in the style list, so its colour wins over `active`.
 */
const styles = StyleSheet.create({
  field: {
    flex: 1,
    paddingVertical: SPACING.SPACING_8,
    borderBottomWidth: 2,
    borderBottomColor: COLORS.TRANSPARENT,
  },
  active: { borderBottomColor: COLORS.PRIMARY80 },
  error: { borderBottomColor: COLORS.DANGER50 },
})
