/*
 * Draws one total as a coloured tile, with a label above and an animated amount or its skeleton
 * below. The amount decides both the content and whether the tile reacts to a press, and the
 * window width decides whether icons fit.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { AnimatedCounter } from '@/components/AnimatedCounter/AnimatedCounter'
import { Icon } from '@/components/Icon/Icon'
import { AmountSkeleton } from '@/components/Skeleton/AmountSkeleton'
import { Text } from '@/components/Text/Text'
import { presets } from '@/components/Text/textStyles'
import { Touchable } from '@/components/Touchable/Touchable'
import { normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { getColorByIcon } from '@/core/utils/category'
import type { TotalKind } from '@/feature/TransactionHistory/totalKinds'

interface TotalProps {
  kind: TotalKind
  /** Undefined while loading. */
  amount: number | undefined
  /** Opens the report of this total. Disabled while the total is zero. */
  onPress?: () => void
  /**
   * Centres the contents, for a total that stands alone in its row.
   */
  isCentered?: boolean
}

export function Total({
  kind: { icon, color, label },
  amount,
  onPress,
  isCentered = false,
}: TotalProps) {
  const { t } = useTranslate()
  // Both undefined and 0 turn the press off, so a tile that is still loading cannot open a report
  // either. An amount of 93.54 with a handler turns it on.
  const isPressable = onPress !== undefined && Boolean(amount)
  // Follows the window and not the device, so the icons come and go when the window is resized.
  const hasIcons = useWindowDimensions().width >= MIN_WIDTH_WITH_ICONS

  // The arrow appears only on a tile that can be pressed. The skeleton is as tall as an h3 line,
  // to hold the place of the amount. The check is for undefined and not for a falsy value, because
  // 0 is a result to show. Centring takes two styles: one aligns the tile's children, the other
  // the text within the counter.
  return (
    <Touchable
      disabled={!isPressable}
      onPress={onPress}
      style={[
        styles.tile,
        { backgroundColor: getColorByIcon(color) },
        isCentered && styles.centered,
      ]}
    >
      <View style={styles.label}>
        {hasIcons && <Icon name={icon} size={normalize(16)} color={color} />}
        <Text type="h6" numberOfLines={2} style={styles.name}>
          {t(label)}
        </Text>
        {hasIcons && isPressable && <Icon name="arrow_right" size={normalize(14)} />}
      </View>
      {amount === undefined ? (
        <AmountSkeleton height={presets.h3.lineHeight} />
      ) : (
        <AnimatedCounter number={amount} color={color} style={isCentered && styles.centeredSum} />
      )}
    </Touchable>
  )
}

/** Minimum window width for icons. Below it, the label needs the full width of the tile. */
const MIN_WIDTH_WITH_ICONS = normalize(300)

const styles = StyleSheet.create({
  // Keeps both amounts level when only one label takes two lines.
  tile: {
    flex: 1,
    justifyContent: 'space-between',
    paddingVertical: SPACING.SPACING_8,
    paddingHorizontal: SPACING.SPACING_12,
    borderRadius: SPACING.SPACING_12,
  },
  centered: { alignItems: 'center' },
  centeredSum: { textAlign: 'center' },
  label: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_6 },
  name: { flexShrink: 1 },
})
