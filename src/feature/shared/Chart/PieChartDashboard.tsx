import { StyleSheet, View } from 'react-native'
import Svg, { Circle, G, Path } from 'react-native-svg'
import { Icon } from '@/components/Icon/Icon'
import { COLORS } from '@/core/constants/colors'
import { normalize, SCALEWIDTH } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import { layoutSlices, pointAt, radians, slicePath } from './pieGeometry'

export interface DashboardSlice {
  percentAmount?: number | null
  /** Its code; a slice without one has a colour of its own. */
  category?: string
  color?: string
}

export interface PieChartDashboardProps {
  graphicData?: readonly DashboardSlice[]
  /** Across the ring; the disc around it is a little wider, like its placeholder. */
  size?: number
}

const EMPTY: readonly DashboardSlice[] = [{ percentAmount: 100, color: COLORS.NEUTRAL20 }]

/** A small ring of shares, each with the icon of its category. */
export function PieChartDashboard({
  graphicData = [],
  size = SCALEWIDTH(45),
}: PieChartDashboardProps) {
  const { t, tText } = useTranslate()
  const outer = size / 2
  const inner = size / 3.4
  const disc = (size * DISC) / 2
  const entries = graphicData.length > 0 ? graphicData : EMPTY
  const slices = layoutSlices(
    entries.map(({ percentAmount }) => Number(percentAmount) || 0),
    radians(2),
  ).map((slice, index) => {
    const { category: code, color, percentAmount } = entries[index] ?? {}
    const display = code === undefined ? undefined : category(code)
    const middle = pointAt((inner + outer) / 2, (slice.start + slice.end) / 2)
    return {
      ...slice,
      middle,
      color: display?.color ?? color,
      icon: (slice.end - slice.start) * inner > ICON_SIZE ? display?.icon : undefined,
      text: display && `${tText(display.category)} ${percentAmount}%`,
    }
  })

  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={
        graphicData.length > 0
          ? slices.flatMap(({ text }) => text ?? []).join(', ')
          : t('report.noData')
      }
    >
      <Svg width={disc * 2} height={disc * 2} viewBox={`${-disc} ${-disc} ${disc * 2} ${disc * 2}`}>
        <Circle r={disc - 1} fill={COLORS.NEUTRAL0} stroke={COLORS.NEUTRAL20} />
        <G fillRule="evenodd">
          {slices.map(({ color, ...slice }) => (
            <Path
              key={slice.start}
              d={slicePath(slice, inner, outer, normalize(3))}
              fill={color}
              fillRule="evenodd"
            />
          ))}
        </G>
      </Svg>
      {slices.map(
        ({ icon, middle, start }) =>
          icon && (
            <View
              key={start}
              style={[
                styles.icon,
                { left: disc + middle.x - ICON_SIZE / 2, top: disc + middle.y - ICON_SIZE / 2 },
              ]}
            >
              <Icon name={icon} size={ICON_SIZE} color={COLORS.NEUTRAL0} />
            </View>
          ),
      )}
    </View>
  )
}

const DISC = 1.15
const ICON_SIZE = normalize(16)

const styles = StyleSheet.create({ icon: { position: 'absolute' } })
