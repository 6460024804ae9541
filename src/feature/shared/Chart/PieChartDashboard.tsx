/*
 * Draws a ring of category shares on a round disc and puts icons on the slices that are large
 * enough. Shares become angles, and empty slices are dropped before anything is drawn, so paths,
 * icons and the accessibility label come from the same list. The ring is drawn around the origin,
 * and the icons are moved from there to the coordinates of the view.
 */
import { StyleSheet, View } from 'react-native'
import Svg, { Circle, Path } from 'react-native-svg'
import { COLORS, normalize, SCALEWIDTH } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import { createSlicePath, getPointOnCircle, getSliceAngles, toRadians } from './pieGeometry'
import { RoundCategoryIcon } from './RoundCategoryIcon'

interface DashboardSlice {
  percentAmount?: number | null
  /** The code of the category. Slices without a category need a `color`. */
  category?: string
  color?: string
}

interface PieChartDashboardProps {
  graphicData?: readonly DashboardSlice[]
  /** The diameter of the ring. */
  size?: number
}

/**
 * One grey slice makes a full ring. It has no category, so it gets no icon, and the accessibility
 * label falls back to the text for no data.
 */
const EMPTY_DATA: readonly DashboardSlice[] = [{ percentAmount: 100, color: COLORS.NEUTRAL20 }]

/** A small ring chart with category icons instead of labels. */
export function PieChartDashboard({
  graphicData = [],
  size = SCALEWIDTH(45),
}: PieChartDashboardProps) {
  const { t, tText } = useTranslate()
  // A `size` of 170 gives a ring from 50 to 85 on a disc with a radius of 97.75, so the component
  // is wider than `size`.
  const outerRadius = size / 2
  const innerRadius = size / 3.4
  const discRadius = outerRadius * 1.15

  const entries = graphicData.length > 0 ? graphicData : EMPTY_DATA
  // Null, undefined and anything that is not a number count as 0.
  const shares = entries.map(({ percentAmount }) => Number(percentAmount) || 0)
  // Each angle is joined with its entry while the indexes still match. Slices with nothing left
  // between start and end are removed only in the same step.
  const slices = getSliceAngles(shares, toRadians(2)).flatMap((slice, index) =>
    slice.start < slice.end ? { ...slice, ...entries[index] } : [],
  )
  const sliceTexts = slices.flatMap(({ category: code, percentAmount }) =>
    code ? `${tText(category(code).category)} ${percentAmount}%` : [],
  )

  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={sliceTexts.join(', ') || t('report.noData')}
    >
      <Svg
        width={discRadius * 2}
        height={discRadius * 2}
        viewBox={`${-discRadius} ${-discRadius} ${discRadius * 2} ${discRadius * 2}`}
      >
        <Circle r={discRadius - 1} fill={COLORS.NEUTRAL0} stroke={COLORS.NEUTRAL20} />
        {slices.map(({ category: code, color, ...slice }) => (
          <Path
            key={slice.start}
            d={createSlicePath(slice, innerRadius, outerRadius, normalize(3))}
            fill={code ? category(code).color : color}
            fillRule="evenodd"
          />
        ))}
      </Svg>
      {slices.map(({ category: code, start, end }) => {
        // The middle of the ring, halfway through the slice: a radius of 67.5 for the example
        // above.
        const { x, y } = getPointOnCircle((innerRadius + outerRadius) / 2, (start + end) / 2)
        // Angle times radius is the length of the inner arc, the narrowest part. At a radius of
        // 50, a slice of 0.6 radians has 30 and fits an icon of 24; one of 0.4 has 20 and does
        // not.
        const hasSpaceForIcon = (end - start) * innerRadius > ICON_SIZE
        return (
          code &&
          hasSpaceForIcon && (
            <View
              key={start}
              style={[
                styles.icon,
                { left: discRadius + x - ICON_SIZE / 2, top: discRadius + y - ICON_SIZE / 2 },
              ]}
            >
              <RoundCategoryIcon code={code} size={ICON_SIZE} />
            </View>
          )
        )
      })}
    </View>
  )
}

const ICON_SIZE = normalize(24)

const styles = StyleSheet.create({ icon: { position: 'absolute' } })
