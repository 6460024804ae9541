/*
 * Turns pie slices into pressable rows with an icon, a translated name and a formatted amount. The
 * code in `slice.x` ties it together: it is the React key, the input for looking up name, icon and
 * colour, and the argument of the press callback. The component holds no state; the marked row is
 * chosen by the parent.
 */
import { StyleSheet, View } from 'react-native'
import { LabelWithAmount } from '@/components/FittedText/LabelWithAmount'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { category, getColorByIcon } from '@/core/utils/category'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { PieSlice } from '@/data/report/calculatePieChartReport'

interface CategoriesByTypeProps {
  /**
   * While this is undefined, the default empty array gives a list without rows.
   */
  data?: readonly PieSlice[]
  /** The slice that the user has pressed. */
  highlight?: PieSlice
  /**
   * Receives the `x` of the pressed slice, not its translated name.
   */
  goToReportDetail: (code: string) => void
}

/** Lists categories with their amounts. Pressing a category opens its transactions. */
export function CategoriesByType({
  data = [],
  highlight,
  goToReportDetail,
}: CategoriesByTypeProps) {
  const { tText } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()

  return (
    <View style={styles.list}>
      {data.map((slice) => {
        const { category: name, icon, color } = category(slice.x)
        // Codes must be unique within `data`, because they serve as keys. The highlight is
        // compared by reference, so `highlight` has to be one of the objects in `data`; a copy
        // with equal fields would mark no row.
        return (
          <Touchable
            key={slice.x}
            onPress={() => goToReportDetail(slice.x)}
            style={[styles.row, slice === highlight && styles.highlight]}
          >
            <View style={[styles.icon, { backgroundColor: getColorByIcon(color) }]}>
              {icon && <Icon name={icon} size={normalize(22)} color={color} />}
            </View>
            <LabelWithAmount
              amount={
                <Text type="body1" bold>
                  {formatCurrencyIncludeUnitAndSymbol({
                    value: slice.amount,
                    formatQuery: '0,0[.]00',
                  })}
                </Text>
              }
            >
              <Text type="body1">{tText(name)}</Text>
            </LabelWithAmount>
            <Icon name="chevron_right" size={normalize(16)} color={COLORS.NEUTRAL60} />
          </Touchable>
        )
      })}
    </View>
  )
}

/**
 * Each row has a border of width 1, transparent unless highlighted. Marking a row changes just the
 * colour; adding the border only then would shift the row's content.
 */
const styles = StyleSheet.create({
  list: { alignSelf: 'stretch', gap: SPACING.SPACING_4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_12,
    padding: SPACING.SPACING_8,
    borderWidth: 1,
    borderRadius: SPACING.SPACING_12,
    borderColor: COLORS.TRANSPARENT,
    backgroundColor: COLORS.NEUTRAL0,
  },
  highlight: { borderColor: COLORS.PRIMARY80 },
  icon: { padding: SPACING.SPACING_8, borderRadius: SPACING.SPACING_10 },
})
