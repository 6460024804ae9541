/*
 * Draws one selectable tile with an icon, a label and an animated total. The type picks the
 * appearance from a fixed table, and the parent decides which tile is active. A press only reports
 * the type upwards; the look changes once the parent passes a new `isActive`.
 */
import { StyleSheet, View } from 'react-native'
import { AnimatedCounter } from '@/components/AnimatedCounter/AnimatedCounter'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { getColorByIcon } from '@/core/utils/category'
import type { ReportType } from '@/feature/Report/useReport'

interface ReportTypeTabProps {
  type: ReportType
  total: number
  isActive: boolean
  onPress: (type: ReportType) => void
}

/**
 * Needs an entry for each `ReportType`, because the lookup result is destructured straight away
 * and undefined would throw. `as const` keeps the icon names and translation keys as literal types
 * instead of plain strings.
 */
const TYPE_STYLES = {
  EXPENSE: { icon: 'expense', label: 'report.expense', color: COLORS.DANGER50 },
  INCOME: { icon: 'financial', label: 'report.income', color: COLORS.SUCCESS50 },
} as const

/** Tab with a total. Selecting it shows the categories of that total below. */
export function ReportTypeTab({ type, total, isActive, onPress }: ReportTypeTabProps) {
  const { t } = useTranslate()
  const { icon, label, color: typeColor } = TYPE_STYLES[type]
  // One colour serves the icon, the tint behind it, the counter and the active border. An active
  // EXPENSE tile is DANGER50 throughout; an inactive one is NEUTRAL50, with the NEUTRAL20 border
  // of the base style.
  const color = isActive ? typeColor : COLORS.NEUTRAL50

  return (
    <Touchable
      accessibilityRole="tab"
      accessibilityState={{ selected: isActive }}
      onPress={() => onPress(type)}
      style={[styles.tile, isActive && { borderColor: color }]}
    >
      <View style={styles.label}>
        <View style={[styles.icon, { backgroundColor: getColorByIcon(color) }]}>
          <Icon name={icon} size={normalize(18)} color={color} />
        </View>
        <Text type="body2">{t(label)}</Text>
      </View>
      <AnimatedCounter number={total} color={color} />
    </Touchable>
  )
}

/**
 * The border has the same width in both states, so selecting a tile does not move its content. In
 * a narrow tile the label may wrap below the icon, and `columnGap` adds no space between those
 * lines.
 */
const styles = StyleSheet.create({
  tile: {
    flex: 1,
    gap: SPACING.SPACING_6,
    padding: SPACING.SPACING_12,
    borderWidth: 1,
    borderRadius: SPACING.SPACING_12,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
  label: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: SPACING.SPACING_8,
  },
  icon: { padding: SPACING.SPACING_6, borderRadius: SPACING.SPACING_8 },
})
