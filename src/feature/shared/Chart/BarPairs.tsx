/*
 * Draws expense and income bars side by side in one SVG and lays invisible press targets over
 * them. The entries are first turned into positions and colours, and the paths, targets and bubble
 * are all made from that one list, so they line up. A press stores the entry itself, which
 * recolours the bars and opens a bubble with the amount. The entries have to alternate, with the
 * expense first.
 */
import { useId, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import { barPath } from '@/components/BarChart/barLayout'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize } from '@/core/constants'
import { isMotionReduced } from '@/core/platform/reducedMotion'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { ReportBar } from '@/data/report/calculateTransactionReport'
import { BarBubble } from './BarBubble'
import { Stripes } from './Stripes'

/**
 * `top` has to be above zero as soon as an entry has a positive value, because the value is
 * divided by it.
 */
interface BarPairsProps {
  bars: readonly ReportBar[]
  /** The width of one bar, and of a pair with the room around it. */
  bar: number
  slot: number
  /** The amount at the upper end of the axis. */
  top: number
  height: number
  /** Above the axis, for a bubble. */
  headroom: number
}

const EXPENSE = { label: 'report.expense', light: COLORS.DANGER20, dark: COLORS.DANGER50 } as const
const INCOME = { label: 'report.income', light: COLORS.SUCCESS20, dark: COLORS.SUCCESS50 } as const

/** The bars over their labels. Each answers a finger above it as well, however low it is. */
export function BarPairs({ bars, bar, slot, top, height, headroom }: BarPairsProps) {
  const { t } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const stripes = useId()
  // Holds the entry object, not its index. The choice therefore survives a new render only while
  // the same objects are passed in.
  const [pressed, setPressed] = useState<ReportBar>()
  // Other figures come with nothing pressed.
  const chosen = pressed && bars.includes(pressed) ? pressed : undefined
  const width = (bars.length / 2) * slot

  // With a `slot` of 40 and a `bar` of 12, entries 2 and 3 form the second pair around 60: the
  // expense starts at 48 and the income at 60, so they touch in the middle.
  const placed = bars.map((entry, index) => {
    const isExpense = index % 2 === 0
    const kind = isExpense ? EXPENSE : INCOME
    const middle = (Math.floor(index / 2) + 0.5) * slot
    // A value of 50 with a `top` of 200 and a `height` of 240 gives 60. A value of 1 with a `top`
    // of 1,000 would give 0.24 and is raised to `LEAST_HEIGHT`. Zero and negative values get no
    // height.
    const tall = entry.value > 0 ? Math.max((entry.value / top) * height, LEAST_HEIGHT) : 0
    // Matters only while something is chosen: the chosen bar turns dark and the others light.
    // Otherwise each entry keeps its own `frontColor`.
    const chosenColor = entry === chosen ? kind.dark : kind.light
    return {
      entry,
      kind,
      color: chosen ? chosenColor : entry.frontColor,
      place: {
        x: isExpense ? middle - bar : middle,
        y: headroom + height - tall,
        width: bar,
        height: tall,
      },
    }
  })

  // The key is made of the values, so new amounts mount the view again and replay the growth,
  // while a press, which leaves the values alone, does not. The labels line up with the pairs if
  // one entry of each pair has a label.
  return (
    <View>
      <Animated.View
        key={bars.map(({ value }) => value).join()}
        style={!isMotionReduced && growing}
      >
        <Svg aria-hidden width={width} height={headroom + height}>
          <Stripes id={stripes} />
          {placed.map(({ color, place }) => (
            <Path key={place.x} d={barPath(place, CORNER)} fill={color} />
          ))}
          {placed
            .filter(({ kind }) => kind === INCOME)
            .map(({ place }) => (
              <Path key={place.x} d={barPath(place, CORNER)} fill={`url(#${stripes})`} />
            ))}
        </Svg>
      </Animated.View>
      <View aria-hidden style={styles.labels}>
        {bars.map(
          ({ label, name }) =>
            label !== undefined && (
              <Text key={name} type="small" centered numberOfLines={1} style={{ width: slot }}>
                {label}
              </Text>
            ),
        )}
      </View>
      {placed.map(({ entry, kind, place }) => {
        // A bar without an amount has nothing to show, so it gets no target and cannot be chosen.
        if (entry.value <= 0) return null
        const money = formatCurrencyIncludeUnitAndSymbol({
          value: entry.value,
          formatQuery: '0,0[.]00',
        })
        // A tap can call this twice, on touch and on release. The second call stores the same
        // entry and changes nothing.
        const choose = () => setPressed(entry)
        return (
          <Touchable
            key={place.x}
            accessibilityLabel={`${entry.name}, ${t(kind.label)}: ${money}`}
            activeOpacity={1}
            debounceTime={0}
            delayPressIn={0}
            onPressIn={choose}
            // For keys and screen readers, which have no finger to put down.
            onPress={choose}
            style={[styles.target, { left: place.x, width: bar }]}
          />
        )
      })}
      {placed.map(
        ({ entry, place }) =>
          entry === chosen && (
            <BarBubble key={place.x} bar={place} amount={entry.value} width={width} />
          ),
      )}
    </View>
  )
}

const CORNER = normalize(2.5)
/** A tiny amount beside a huge one is still to be seen. */
const LEAST_HEIGHT = normalize(3)

/**
 * The lower edge of the SVG is the zero line, so scaling from the bottom makes the bars rise from
 * the axis.
 */
const growing: CSSAnimationProperties & { transformOrigin: string } = {
  transformOrigin: 'bottom',
  animationName: { from: { transform: [{ scaleY: 0 }] } },
  animationDuration: 500,
  animationTimingFunction: 'ease-out',
}

/**
 * The target reaches from near the top of the headroom down over the labels, whatever the height
 * of its bar.
 */
const styles = StyleSheet.create({
  labels: { flexDirection: 'row', paddingTop: normalize(4) },
  target: { position: 'absolute', top: normalize(4), bottom: normalize(4) },
})
