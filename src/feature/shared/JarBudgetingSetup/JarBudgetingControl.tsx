/*
 * Translates between the positions of the segmented controls and the unit and layout values that
 * the rest of the form uses. It keeps no state: the selected values come in as props, and each
 * press goes out through a callback. In `JarBudgetingSetup`, both come from `useJarBudgeting`, so
 * a press returns here as a changed prop.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { SegmentedControl } from '@/components/SegmentedControl/SegmentedControl'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SPACING } from '@/core/constants'
import type { SplitUnit } from '@/core/money/jarSplit'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { SplitLayout } from './useJarBudgeting'

interface JarBudgetingControlProps {
  selectedUnit: SplitUnit
  /**
   * In `useJarBudgeting`, switching the unit or the layout first ends the editing of the selected
   * jar, so the keypad does not stay open across the switch.
   */
  onSwitchUnit: (unit: SplitUnit) => void
  selectedLayout: SplitLayout
  onSwitchLayout: (layout: SplitLayout) => void
  onReset: () => void
}

/**
 * The order must match the segments below, because they are linked by index alone: 0 is the
 * currency symbol and "AMOUNT", 1 is "%" and "PERCENT".
 */
const UNITS = ['AMOUNT', 'PERCENT'] as const
/**
 * The same rule applies here: index 0 is the icon for cards, index 1 the icon for the table. An
 * index outside the list falls back to "CARD".
 */
const LAYOUTS = ['CARD', 'TABLE'] as const

/**
 * Buttons that switch between amounts and percentages, switch between cards and a table, and reset
 * the split.
 */
export function JarBudgetingControl({
  selectedUnit,
  onSwitchUnit,
  selectedLayout,
  onSwitchLayout,
  onReset,
}: JarBudgetingControlProps) {
  const { t } = useTranslate()
  const { getCurrencySymbol } = useMoneyFormat()

  return (
    <View style={styles.bar}>
      <Text type="label" color={COLORS.NEUTRAL60} style={styles.title}>
        {t('transactionCRUD.jarBudgeting')}
      </Text>
      <SegmentedControl
        segments={[{ textValue: getCurrencySymbol() }, { textValue: '%' }]}
        currentIndex={UNITS.indexOf(selectedUnit)}
        onChange={(index) => onSwitchUnit(UNITS[index] ?? 'AMOUNT')}
        widthOfItemTab={SEGMENT_WIDTH}
      />
      <View style={styles.divider} />
      <SegmentedControl
        segments={[
          { iconName: 'grid-fill', accessibilityLabel: t('control.cards') },
          {
            iconName: 'grid_round',
            iconSize: normalize(20),
            accessibilityLabel: t('control.table'),
          },
        ]}
        currentIndex={LAYOUTS.indexOf(selectedLayout)}
        onChange={(index) => onSwitchLayout(LAYOUTS[index] ?? 'CARD')}
        widthOfItemTab={SEGMENT_WIDTH}
      />
      <View style={styles.divider} />
      <Touchable accessibilityLabel={t('control.restart')} hitSlop={10} onPress={onReset}>
        <Icon name="restart" size={SPACING.SPACING_20} />
      </Touchable>
    </View>
  )
}

const SEGMENT_WIDTH = normalize(34)

/**
 * The title takes the free space, which pushes the controls to the far end. In a narrow window,
 * the bar wraps.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.SPACING_10 },
  title: { flexGrow: 1, flexShrink: 1, flexBasis: normalize(72) },
  divider: { width: 1, height: SPACING.SPACING_20, backgroundColor: COLORS.NEUTRAL30 },
})
