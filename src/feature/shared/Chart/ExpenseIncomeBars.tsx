/*
 * Turns a flat list of alternating expenses and incomes into bars, labels and press targets. One
 * pass works out the frame and colour of each bar, and everything drawn afterwards reads from that
 * result. The pressed entry is the only state; colours and the bubble follow from it. The drawing
 * is `headroom + height` high, so its lower edge is the zero line of the axis.
 */
import { useId, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import { createBarPath } from '@/components/BarChart/barLayout'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize } from '@/core/constants'
import { isMotionReduced } from '@/core/platform/reducedMotion'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { ReportBar } from '@/data/report/calculateTransactionReport'
import { BarAmountBubble } from './BarAmountBubble'
import { StripePattern } from './StripePattern'

interface ExpenseIncomeBarsProps {
  /**
   * Even positions are expenses and odd ones incomes. A missing entry would swap the kinds of all
   * entries after it, so an empty amount has to be passed as zero.
   */
  bars: readonly ReportBar[]
  barWidth: number
  /** The width of two bars, including the space around them. */
  pairWidth: number
  /** The amount at the top of the axis. */
  axisMax: number
  height: number
  /** The space above the highest bar, where a bubble shows the amount of the selected bar. */
  headroom: number
}

const EXPENSE = { label: 'report.expense', light: COLORS.DANGER20, dark: COLORS.DANGER50 } as const
const INCOME = { label: 'report.income', light: COLORS.SUCCESS20, dark: COLORS.SUCCESS50 } as const

/**
 * Draws pairs of bars with their labels. Pressing the area above a bar also selects the bar,
 * because low bars are hard to hit.
 */
export function ExpenseIncomeBars({
  bars,
  barWidth,
  pairWidth,
  axisMax,
  height,
  headroom,
}: ExpenseIncomeBarsProps) {
  const { t } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const stripesId = useId()
  // Compared by identity, so a caller that builds new entry objects on every render would lose the
  // selection each time. Pressing the selected bar again keeps it selected.
  const [pressedBar, setPressedBar] = useState<ReportBar>()
  // Clear the selection when the data changes.
  const selectedBar = pressedBar && bars.includes(pressedBar) ? pressedBar : undefined
  const width = (bars.length / 2) * pairWidth

  // The two bars of a pair meet at its middle. With a `pairWidth` of 50 and a `barWidth` of 20,
  // entry 0 covers 5 to 25 and entry 1 covers 25 to 45, which leaves 5 free on either side.
  const layout = bars.map((entry, index) => {
    const isExpense = index % 2 === 0
    const kind = isExpense ? EXPENSE : INCOME
    const middle = (Math.floor(index / 2) + 0.5) * pairWidth
    // With an `axisMax` of 400 and a `height` of 200, a value of 100 becomes 50 high. The minimum
    // applies to positive values only, so that zero does not look like a small amount.
    const barHeight =
      entry.value > 0 ? Math.max((entry.value / axisMax) * height, MIN_BAR_HEIGHT) : 0
    // If nothing is selected, this is not used and the bars show their `frontColor`.
    const selectionColor = entry === selectedBar ? kind.dark : kind.light
    return {
      entry,
      kind,
      color: selectedBar ? selectionColor : entry.frontColor,
      frame: {
        x: isExpense ? middle - barWidth : middle,
        y: headroom + height - barHeight,
        width: barWidth,
        height: barHeight,
      },
    }
  })

  // Stripes are a second path over the income bars, so they stay when the selection changes the
  // colour beneath. A change of any value changes the key of the animated view, which restarts the
  // growth; selecting a bar does not. The targets come after the SVG in order to lie on top of it.
  return (
    <View>
      <Animated.View
        key={bars.map(({ value }) => value).join()}
        style={!isMotionReduced && growAnimation}
      >
        <Svg aria-hidden width={width} height={headroom + height}>
          <StripePattern id={stripesId} />
          {layout.map(({ color, frame }) => (
            <Path key={frame.x} d={createBarPath(frame, CORNER_RADIUS)} fill={color} />
          ))}
          {layout
            .filter(({ kind }) => kind === INCOME)
            .map(({ frame }) => (
              <Path
                key={frame.x}
                d={createBarPath(frame, CORNER_RADIUS)}
                fill={`url(#${stripesId})`}
              />
            ))}
        </Svg>
      </Animated.View>
      <View aria-hidden style={styles.labels}>
        {bars.map(
          ({ label, name }) =>
            label !== undefined && (
              <Text key={name} type="small" centered numberOfLines={1} style={{ width: pairWidth }}>
                {label}
              </Text>
            ),
        )}
      </View>
      {layout.map(({ entry, kind, frame }) => {
        // Skipping here keeps empty bars away from screen readers too, since the drawing and its
        // labels are hidden from them.
        if (entry.value <= 0) return null
        const money = formatCurrencyIncludeUnitAndSymbol({
          value: entry.value,
          formatQuery: '0,0[.]00',
        })
        // Runs as soon as the finger is down and again when the press ends. Storing the same entry
        // twice has no further effect.
        const selectBar = () => setPressedBar(entry)
        return (
          <Touchable
            key={frame.x}
            accessibilityLabel={`${entry.name}, ${t(kind.label)}: ${money}`}
            activeOpacity={1}
            debounceTime={0}
            delayPressIn={0}
            onPressIn={selectBar}
            // Keyboards and screen readers do not trigger `onPressIn`.
            onPress={selectBar}
            style={[styles.target, { left: frame.x, width: barWidth }]}
          />
        )
      })}
      {layout.map(
        ({ entry, frame }) =>
          entry === selectedBar && (
            <BarAmountBubble key={frame.x} bar={frame} amount={entry.value} width={width} />
          ),
      )}
    </View>
  )
}

/**
 * Also used for the stripes, whose path has to match the bar under it.
 */
const CORNER_RADIUS = normalize(2.5)
/** Keeps the bar of a small amount visible next to the bar of a large one. */
const MIN_BAR_HEIGHT = normalize(3)

/**
 * Only the start is given: the bars grow from no height to their normal size. The origin at the
 * bottom keeps the zero line still meanwhile.
 */
const growAnimation: CSSAnimationProperties & { transformOrigin: string } = {
  transformOrigin: 'bottom',
  animationName: { from: { transform: [{ scaleY: 0 }] } },
  animationDuration: 500,
  animationTimingFunction: 'ease-out',
}

/**
 * `top` and `bottom` together stretch a target over the headroom, the bar and the label below it.
 */
const styles = StyleSheet.create({
  labels: { flexDirection: 'row', paddingTop: normalize(4) },
  target: { position: 'absolute', top: normalize(4), bottom: normalize(4) },
})
