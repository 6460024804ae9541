/*
 * Shows a formatted month with an arrow icon, and reports presses without changing any view
 * itself.
 */
import { StyleSheet } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { SPACING } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'
import type { DateInput } from '@/core/utils/formatDate'
import { TITLE_HEIGHT } from './calendarSize'

interface MonthTitleButtonProps {
  month: DateInput
  /**
   * The caller selects the direction to match its own view. `CalendarCustom` passes the one that
   * points down.
   */
  icon: 'chevron_down' | 'chevron_up'
  onPress: () => void
}

/** The name of the month above the calendar. Pressing it switches between the calendar and a date wheel. */
export function MonthTitleButton({ month, icon, onPress }: MonthTitleButtonProps) {
  const { dateFormatter } = useTranslate()

  return (
    <Touchable onPress={onPress} hitSlop={SPACING.SPACING_8} style={styles.title}>
      <Text type="h5">{dateFormatter(month, 'month')}</Text>
      <Icon name={icon} size={SPACING.SPACING_14} />
    </Touchable>
  )
}

/**
 * The height comes from the shared calendar sizes, and `hitSlop` extends the area that reacts to
 * touch beyond it without affecting the layout.
 */
const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACING_6,
    height: TITLE_HEIGHT,
  },
})
