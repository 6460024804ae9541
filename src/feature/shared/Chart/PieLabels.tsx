import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { PieSlice } from '@/data/report/calculatePieChartReport'
import { CategoryDisc } from './CategoryDisc'
import type { PieLabel } from './placeLabels'
import { writeShare } from './writeShare'

interface PieLabelsProps {
  labels: readonly PieLabel[]
  slices: readonly PieSlice[]
  onPress: (index: number) => void
}

/**
 * The labels of a pie chart, with the category and percentage of each slice. Pressing a label selects its
 * slice, which may be too small to press.
 */
export function PieLabels({ labels, slices, onPress }: PieLabelsProps) {
  const { i18n } = useTranslate()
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
        <CategoryDisc code={slices[index]?.x ?? ''} size={normalize(18)} />
        <Text type="caption" color={COLORS.NEUTRAL90}>
          {writeShare(slices[index]?.y ?? 0, i18n.language)}
        </Text>
      </View>
    </View>
  ))
}

export const LABEL = { width: normalize(72), height: normalize(24) }

const styles = StyleSheet.create({
  place: { position: 'absolute', ...LABEL },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_4,
    height: LABEL.height,
    paddingLeft: normalize(3),
    paddingRight: normalize(7),
    borderRadius: LABEL.height / 2,
    backgroundColor: COLORS.NEUTRAL10,
  },
})
