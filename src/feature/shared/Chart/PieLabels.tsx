import { Pressable, StyleSheet } from 'react-native'
import Svg, { Polyline } from 'react-native-svg'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import { formatNumber, numberLocale } from '@/core/money/numberFormat'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import type { PieSlice } from '@/data/report/calculatePieChartReport'
import type { Slice } from './pieGeometry'
import { placeLabels } from './placeLabels'

interface PieLabelsProps {
  shown: readonly PieSlice[]
  slices: readonly Slice[]
  innerRadius: number
  radius: number
  width: number
  height: number
  onPress: (index: number) => void
}

/** Beside the pie: whose slice it is and how much of the whole. A small slice is pressed by its label. */
export function PieLabels({
  shown,
  slices,
  innerRadius,
  radius,
  width,
  height,
  onPress,
}: PieLabelsProps) {
  const { i18n } = useTranslate()
  const labels = placeLabels(slices, { innerRadius, radius, width, height, label: LABEL })

  return (
    <>
      <Svg pointerEvents="none" width={width} height={height} style={styles.lines}>
        {labels.map(({ line, index }) => (
          <Polyline
            key={index}
            points={line.map(({ x, y }) => `${x},${y}`).join(' ')}
            fill="none"
            stroke={COLORS.NEUTRAL30}
            strokeDasharray={3}
          />
        ))}
      </Svg>
      {labels.map(({ left, top, index }) => {
        const { icon, color } = category(shown[index]?.x)
        return (
          <Pressable
            key={index}
            focusable={false}
            onPressIn={() => onPress(index)}
            style={[styles.label, { left, top }]}
          >
            {icon && <Icon name={icon} size={normalize(14)} color={color} />}
            <Text type="caption" color={color}>
              {formatNumber(shown[index]?.y ?? 0, '0,0[.]00', numberLocale(i18n.language))}%
            </Text>
          </Pressable>
        )
      })}
    </>
  )
}

const LABEL = { width: normalize(74), height: normalize(24) }

const styles = StyleSheet.create({
  lines: { position: 'absolute' },
  label: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACING_4,
    ...LABEL,
    borderRadius: LABEL.height / 2,
    backgroundColor: COLORS.NEUTRAL10,
  },
})
