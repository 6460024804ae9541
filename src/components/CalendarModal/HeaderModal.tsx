/*
 * Places the start and end fields side by side as a tab list with an arrow between them. It only
 * displays state: a press calls the parent, which then passes a new `isStartDatePicked`.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'
import { DateField } from './DateField'

interface HeaderModalProps {
  startDate: string
  endDate: string
  /**
   * This one flag controls both fields, so exactly one of them is active: true for the start date,
   * false for the end date.
   */
  isStartDatePicked: boolean
  /**
   * The errors do not depend on the active field, so the start date can show an error while the
   * user changes the end date.
   */
  errStartDate: boolean
  errEndDate: boolean
  onSelectStartDate: () => void
  onSelectEndDate: () => void
}

/** Two fields for the start and end date. Pressing a field selects which date the calendar changes. */
export function HeaderModal({
  startDate,
  endDate,
  isStartDatePicked,
  errStartDate,
  errEndDate,
  onSelectStartDate,
  onSelectEndDate,
}: HeaderModalProps) {
  const { t } = useTranslate()

  return (
    <View accessibilityRole="tablist" style={styles.row}>
      <DateField
        placeholder={t('modal.calendar.startDate')}
        date={startDate}
        isActive={isStartDatePicked}
        hasError={errStartDate}
        onPress={onSelectStartDate}
      />
      <Icon name="arrow_right" size={SPACING.SPACING_16} color={COLORS.NEUTRAL40} />
      <DateField
        placeholder={t('modal.calendar.endDate')}
        date={endDate}
        isActive={!isStartDatePicked}
        hasError={errEndDate}
        onPress={onSelectEndDate}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_12 },
})
