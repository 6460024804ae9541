/*
 * Explains the two colours of the bar chart with a small sample bar beside each translated name.
 * The samples use the same path function and stripe pattern as the chart, so they look like real
 * bars.
 */
import { useId } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { createBarPath } from '@/components/BarChart/barLayout'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { StripePattern } from './StripePattern'

/**
 * Both samples start at the origin and fill their SVG exactly, so one object gives the shape as
 * well as the size of the drawing.
 */
const SAMPLE_BAR = { x: 0, y: 0, width: normalize(14), height: normalize(14) }

/**
 * The legend of the bar chart. Bars for income are striped, so that colour-blind users can
 * distinguish them.
 */
export function BarChartLegend() {
  const { t } = useTranslate()
  // The stripes are found by `url(#id)`, so the id has to differ from those of other charts on the
  // same page.
  const stripesId = useId()
  // The striped path comes after the green one because later shapes cover earlier ones; the colour
  // shows between the stripes.
  return (
    <View style={styles.legend}>
      <View style={styles.entry}>
        <Svg aria-hidden width={SAMPLE_BAR.width} height={SAMPLE_BAR.height}>
          <Path d={createBarPath(SAMPLE_BAR, 2.5)} fill={COLORS.DANGER50} />
        </Svg>
        <Text type="caption">{t('report.expense')}</Text>
      </View>
      <View style={styles.entry}>
        <Svg aria-hidden width={SAMPLE_BAR.width} height={SAMPLE_BAR.height}>
          <Path d={createBarPath(SAMPLE_BAR, 2.5)} fill={COLORS.SUCCESS50} />
          <StripePattern id={stripesId} />
          <Path d={createBarPath(SAMPLE_BAR, 2.5)} fill={`url(#${stripesId})`} />
        </Svg>
        <Text type="caption">{t('report.income')}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', gap: SPACING.SPACING_24, paddingTop: SPACING.SPACING_8 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_6 },
})
