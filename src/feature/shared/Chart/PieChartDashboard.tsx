import { StyleSheet, View } from 'react-native'
import Svg, { Circle, Path } from 'react-native-svg'
import { COLORS, normalize, SCALEWIDTH } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import { CategoryDisc } from './CategoryDisc'
import { layoutSlices, pointAt, radians, slicePath } from './pieGeometry'

interface DashboardSlice {
  percentAmount?: number | null
  /** Its code; a slice without one has a colour of its own. */
  category?: string
  color?: string
}

interface PieChartDashboardProps {
  graphicData?: readonly DashboardSlice[]
  /** Across the ring; the disc under it is a little wider, and so is its placeholder. */
  size?: number
}

const NOTHING: readonly DashboardSlice[] = [{ percentAmount: 100, color: COLORS.NEUTRAL20 }]

/** A small ring of shares with the icons of their categories, for a card that names them beside it. */
export function PieChartDashboard({
  graphicData = [],
  size = SCALEWIDTH(45),
}: PieChartDashboardProps) {
  const { t, tText } = useTranslate()
  const outer = size / 2
  const inner = size / 3.4
  const rim = outer * 1.15

  const entries = graphicData.length > 0 ? graphicData : NOTHING
  const shares = entries.map(({ percentAmount }) => Number(percentAmount) || 0)
  const slices = layoutSlices(shares, radians(2)).flatMap((slice, index) =>
    slice.start < slice.end ? { ...slice, ...entries[index] } : [],
  )
  const figures = slices.flatMap(({ category: code, percentAmount }) =>
    code ? `${tText(category(code).category)} ${percentAmount}%` : [],
  )

  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={figures.join(', ') || t('report.noData')}
    >
      <Svg width={rim * 2} height={rim * 2} viewBox={`${-rim} ${-rim} ${rim * 2} ${rim * 2}`}>
        <Circle r={rim - 1} fill={COLORS.NEUTRAL0} stroke={COLORS.NEUTRAL20} />
        {slices.map(({ category: code, color, ...slice }) => (
          <Path
            key={slice.start}
            d={slicePath(slice, inner, outer, normalize(3))}
            fill={code ? category(code).color : color}
            fillRule="evenodd"
          />
        ))}
      </Svg>
      {slices.map(({ category: code, start, end }) => {
        const { x, y } = pointAt((inner + outer) / 2, (start + end) / 2)
        const hasRoom = (end - start) * inner > ICON
        return (
          code &&
          hasRoom && (
            <View
              key={start}
              style={[styles.icon, { left: rim + x - ICON / 2, top: rim + y - ICON / 2 }]}
            >
              <CategoryDisc code={code} size={ICON} />
            </View>
          )
        )
      })}
    </View>
  )
}

const ICON = normalize(24)

const styles = StyleSheet.create({ icon: { position: 'absolute' } })
