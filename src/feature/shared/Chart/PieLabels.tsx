/*
 * Places an icon and a percentage at each position that the label layout has worked out. The
 * labels refer to slices by index, and a press hands that index back to the caller, just as a
 * press on the slice would.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { PieSlice } from '@/data/report/calculatePieChartReport'
import { formatPercentage } from './formatPercentage'
import type { PieLabel } from './layoutPieLabels'
import { RoundCategoryIcon } from './RoundCategoryIcon'

interface PieLabelsProps {
  /**
   * Has to be laid out from the same `slices`, because `index` points into that list.
   */
  labels: readonly PieLabel[]
  slices: readonly PieSlice[]
  onPress: (index: number) => void
}

/**
 * The labels of a pie chart, with the category and percentage of each slice. Pressing a label
 * selects its slice, which may be too small to press.
 */
export function PieLabels({ labels, slices, onPress }: PieLabelsProps) {
  const { i18n } = useTranslate()
  // The box has a fixed size, but its content may be narrower, so `isRight` decides which edge it
  // keeps to. The label itself becomes the responder on touch, ahead of the view around the pie,
  // which would otherwise look for a slice at that point.
  return labels.map(({ left, top, index, isRight }) => (
    <View
      key={index}
      style={[styles.place, { left, top, alignItems: isRight ? 'flex-start' : 'flex-end' }]}
    >
      <View
        onStartShouldSetResponder={() => true}
        onResponderGrant={() => onPress(index)}
        style={styles.label}
      >
        <RoundCategoryIcon code={slices[index]?.x ?? ''} size={normalize(18)} />
        <Text type="caption" color={COLORS.NEUTRAL90}>
          {formatPercentage(slices[index]?.y ?? 0, i18n.language)}
        </Text>
      </View>
    </View>
  ))
}

/**
 * Exported for the layout, which has to reckon with the same size as the boxes drawn here.
 */
export const PIE_LABEL_SIZE = { width: normalize(72), height: normalize(24) }

const styles = StyleSheet.create({
  place: { position: 'absolute', ...PIE_LABEL_SIZE },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_4,
    height: PIE_LABEL_SIZE.height,
    paddingLeft: normalize(3),
    paddingRight: normalize(7),
    borderRadius: PIE_LABEL_SIZE.height / 2,
    backgroundColor: COLORS.NEUTRAL10,
  },
})
