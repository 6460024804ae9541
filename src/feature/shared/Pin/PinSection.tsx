/*
 * Renders a heading, an optional hint and, below them, either placeholders or the grid of pins.
 * Props that concern neither the heading nor the loading state are collected in `tiles` and go to
 * PinGrid unchanged. While loading, `columns` is read from them, so that placeholders and pins
 * break into rows alike.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'
import type { PinTile } from '@/core/types/pinnedPage'
import { PinGrid, type PinGridProps } from './PinGrid'
import { PIN_TILE_HEIGHT } from './QuickPinItem'
import { QuickPinItemLoading } from './QuickPinItemLoading'

interface PinSectionProps<Pin extends PinTile> extends PinGridProps<Pin> {
  label: string
  /** Shown below the label. */
  hint?: string
  loading?: boolean
  /**
   * If left out, QuickPinItemLoading falls back to 4.
   */
  numberOfSkeleton?: number
}

/** A section of pins with a heading. */
export function PinSection<Pin extends PinTile>({
  label,
  hint,
  loading = false,
  numberOfSkeleton,
  ...tiles
}: PinSectionProps<Pin>) {
  // The placeholders get the minimum height of a tile in a grid that is not full width, which
  // keeps the content below from jumping when the pins arrive.
  return (
    <View style={styles.section}>
      <Text type="h5" accessibilityRole="header" aria-level={2} style={styles.label}>
        {label}
      </Text>
      {hint && (
        <Text type="body3" color={COLORS.NEUTRAL50} style={styles.label}>
          {hint}
        </Text>
      )}
      <View style={styles.tiles}>
        {loading ? (
          <QuickPinItemLoading
            columns={tiles.columns}
            numberOfSkeleton={numberOfSkeleton}
            tileHeight={PIN_TILE_HEIGHT}
          />
        ) : (
          <PinGrid {...tiles} />
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  section: {
    paddingVertical: SPACING.SPACING_12,
    paddingHorizontal: SPACING.SPACING_8,
    backgroundColor: COLORS.NEUTRAL0,
  },
  label: { paddingHorizontal: SPACING.SPACING_8 },
  tiles: { marginTop: SPACING.SPACING_4 },
})
