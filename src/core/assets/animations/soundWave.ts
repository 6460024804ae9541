/*
 * Builds a row of vertical bars that grow and shrink around a common centre line. The position of
 * each bar and the total width come from the same constants and the list of bars, so adding a bar
 * widens the drawing.
 */
import { COLORS } from '@/core/constants/colors'
import type { AnimatedLayer, VectorAnimationSource } from './vectorAnimationSource'

const HEIGHT = 120
const BAR_WIDTH = 12
const BAR_GAP = 10

/** Irregular heights and phases make the bars look like speech. */
const BARS = [
  { height: 36, phase: 0.1 },
  { height: 64, phase: 0.55 },
  { height: 92, phase: 0.25 },
  { height: 112, phase: 0.8 },
  { height: 80, phase: 0.4 },
  { height: 58, phase: 0.95 },
  { height: 32, phase: 0.65 },
]

const createBar = ({ height, phase }: (typeof BARS)[number], index: number): AnimatedLayer => {
  // The centre of the bar: 10 + 6 = 16 for the first, then 22 more for each following one.
  const x = BAR_GAP + BAR_WIDTH / 2 + index * (BAR_WIDTH + BAR_GAP)
  // Round caps add half the bar's width at both ends. A height of 36 needs a line of only 24.
  const halfLength = (height - BAR_WIDTH) / 2
  return {
    paths: [
      {
        d: `M${x} ${HEIGHT / 2 - halfLength}V${HEIGHT / 2 + halfLength}`,
        stroke: index % 2 ? COLORS.PRIMARY60 : COLORS.PRIMARY70,
        strokeWidth: BAR_WIDTH,
        strokeLinecap: 'round',
      },
    ],
    keyframes: {
      '0%': { transform: [{ scaleY: 0.35 }] },
      '50%': { transform: [{ scaleY: 1 }] },
      '100%': { transform: [{ scaleY: 0.35 }] },
    },
    origin: [x, HEIGHT / 2],
    timing: 'ease-in-out',
    phase,
  }
}

/** The sound wave shown while the app records speech. */
export const soundWave: VectorAnimationSource = {
  width: BAR_GAP + BARS.length * (BAR_WIDTH + BAR_GAP),
  height: HEIGHT,
  duration: 900,
  layers: BARS.map(createBar),
}
