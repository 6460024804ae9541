import { useId, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated'
import Svg, { G, Path } from 'react-native-svg'
import { barPath } from '@/components/BarChart/barLayout'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { normalize } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { ReportBar } from '@/data/report/calculateTransactionReport'
import { BarBubble } from './BarBubble'
import { Stripes } from './Stripes'

interface BarPairsProps {
  bars: readonly ReportBar[]
  /** The width of one bar, and of a pair with the room around it. */
  bar: number
  slot: number
  /** The amount at the upper end of the axis. */
  top: number
  height: number
  headroom: number
}

const TONES = {
  EXPENSE: { light: COLORS.DANGER20, dark: COLORS.DANGER50 },
  INCOME: { light: COLORS.SUCCESS20, dark: COLORS.SUCCESS50 },
} as const

/** The bars over their labels. They answer a finger anywhere above and below them. */
export function BarPairs({ bars, bar, slot, top, height, headroom }: BarPairsProps) {
  const { t } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const stripes = useId()
  const [pressed, setPressed] = useState<ReportBar>()
  // Other figures have no bar pressed.
  const isPressed = pressed && bars.includes(pressed)

  const placed = bars.map((entry, index) => {
    const type = index % 2 === 0 ? ('EXPENSE' as const) : ('INCOME' as const)
    const middle = (Math.floor(index / 2) + 0.5) * slot
    const tall = entry.value > 0 ? Math.max((entry.value / top) * height, LEAST_HEIGHT) : 0
    return {
      entry,
      type,
      tone: TONES[type],
      color: isPressed ? TONES[type][entry === pressed ? 'dark' : 'light'] : entry.frontColor,
      x: type === 'EXPENSE' ? middle - bar : middle,
      y: headroom + height - tall,
      width: bar,
      height: tall,
    }
  })
  const chosen = placed.find(({ entry }) => entry === pressed)

  return (
    <View>
      <Animated.View style={grow}>
        <Svg width={(bars.length / 2) * slot} height={headroom + height}>
          <Stripes id={stripes} color={COLORS.NEUTRAL0} />
          {placed.map(({ color, type, tone, ...place }) => (
            <G key={place.x}>
              <Path d={barPath(place, CORNER)} fill={color} />
              {type === 'INCOME' && <Path d={barPath(place, CORNER)} fill={`url(#${stripes})`} />}
            </G>
          ))}
        </Svg>
      </Animated.View>
      <View style={styles.labels}>
        {bars.map(
          ({ label, name }) =>
            label !== undefined && (
              <Text key={name} type="small" centered numberOfLines={1} style={{ width: slot }}>
                {label}
              </Text>
            ),
        )}
      </View>
      {placed.map(
        ({ entry, type, x }) =>
          entry.value > 0 && (
            <Touchable
              key={x}
              accessibilityLabel={`${entry.name}, ${t(type === 'EXPENSE' ? 'report.expense' : 'report.income')}: ${formatCurrencyIncludeUnitAndSymbol({ value: entry.value })}`}
              activeOpacity={1}
              debounceTime={0}
              onPressIn={() => setPressed(entry)}
              onPress={() => setPressed(entry)}
              style={[styles.target, { left: x, width: bar }]}
            />
          ),
      )}
      {chosen && (
        <BarBubble
          key={chosen.x}
          bar={chosen}
          amount={chosen.entry.value}
          width={(bars.length / 2) * slot}
        />
      )}
    </View>
  )
}

const CORNER = normalize(2.5)
/** A tiny amount beside a huge one is still to be seen. */
const LEAST_HEIGHT = normalize(3)

const grow: CSSAnimationProperties & { transformOrigin: string } = {
  transformOrigin: 'bottom',
  animationName: { from: { transform: [{ scaleY: 0 }] }, to: { transform: [{ scaleY: 1 }] } },
  animationDuration: 500,
  animationTimingFunction: 'ease-out',
}

const styles = StyleSheet.create({
  labels: { flexDirection: 'row', paddingTop: normalize(4) },
  target: { position: 'absolute', top: 0, bottom: 0 },
})
