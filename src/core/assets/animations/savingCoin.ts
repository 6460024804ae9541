/*
 * Shows a coin falling into a round character in a loop of 1500 ms. The two layers have no link
 * except their shared loop, so the squash follows the landing only because their keyframe
 * percentages match. The coin comes first in the list of layers and is therefore drawn behind the
 * body, which hides it as it drops in.
 */
import { COLORS } from '@/core/constants/colors'
import type { AnimatedLayer, VectorAnimationSource } from './vectorAnimationSource'

/**
 * Distances are percentages of the height of 200, so 16% moves the centre from y = 62 to 94,
 * behind the lid and the body. The coin turns transparent there and stays so until the loop
 * restarts, which hides its jump back to the top.
 */
const coin: AnimatedLayer = {
  paths: [
    { d: 'M81 62a19 19 0 1 0 38 0a19 19 0 1 0-38 0', fill: COLORS.ACCENT3 },
    {
      d: 'M89 62a11 11 0 1 0 22 0a11 11 0 1 0-22 0',
      fill: 'none',
      stroke: COLORS.ACCENT5,
      strokeWidth: 4,
      strokeOpacity: 0.6,
    },
  ],
  keyframes: {
    '0%': { opacity: 0, transform: [{ translateY: '-22%' }] },
    '12%': { opacity: 1, transform: [{ translateY: '-20%' }] },
    '50%': { opacity: 1, transform: [{ translateY: '16%' }] },
    '51%': { opacity: 0, transform: [{ translateY: '16%' }] },
    '100%': { opacity: 0, transform: [{ translateY: '16%' }] },
  },
  timing: 'ease-in',
}

/**
 * The squash starts at 46%, just before the coin stops at 50%. The origin is at y = 198, the
 * lowest point of the feet (190 + 8), so they stay on the ground while the body shrinks to 0.9 and
 * stretches to 1.04.
 */
const taviRo: AnimatedLayer = {
  paths: [
    {
      d: 'M63 190a14 8 0 1 0 28 0a14 8 0 1 0-28 0M109 190a14 8 0 1 0 28 0a14 8 0 1 0-28 0',
      fill: COLORS.PRIMARY80,
    },
    {
      d: 'M68 83H132C134 95 159 100 159 129V154C159 178 143 191 120 191H80C57 191 41 178 41 154V129C41 100 66 95 68 83Z',
      fill: COLORS.PRIMARY50,
    },
    {
      d: 'M53 134C54 122 59 115 66 110',
      fill: 'none',
      stroke: COLORS.NEUTRAL0,
      strokeWidth: 7,
      strokeLinecap: 'round',
      strokeOpacity: 0.8,
    },
    { d: 'M67 71H133A10 10 0 0 1 133 91H67A10 10 0 0 1 67 71Z', fill: COLORS.PRIMARY80 },
    {
      d: 'M54 154a8 5.5 0 1 0 16 0a8 5.5 0 1 0-16 0M130 154a8 5.5 0 1 0 16 0a8 5.5 0 1 0-16 0',
      fill: COLORS.WARNING50,
      fillOpacity: 0.5,
    },
    {
      d: 'M72 140a7 10 0 1 0 14 0a7 10 0 1 0-14 0M114 140a7 10 0 1 0 14 0a7 10 0 1 0-14 0',
      fill: COLORS.NEUTRAL100,
    },
    {
      d: 'M90 154Q100 164 110 154',
      fill: 'none',
      stroke: COLORS.NEUTRAL100,
      strokeWidth: 5,
      strokeLinecap: 'round',
    },
  ],
  keyframes: {
    '0%': { transform: [{ scaleY: 1 }] },
    '46%': { transform: [{ scaleY: 1 }] },
    '58%': { transform: [{ scaleY: 0.9 }] },
    '72%': { transform: [{ scaleY: 1.04 }] },
    '86%': { transform: [{ scaleY: 1 }] },
    '100%': { transform: [{ scaleY: 1 }] },
  },
  origin: [100, 198],
  timing: 'ease-in-out',
}

/** Coins drop into Tavi Ro, who squashes slightly each time one lands. */
export const savingCoin: VectorAnimationSource = {
  width: 200,
  height: 200,
  duration: 1500,
  layers: [coin, taviRo],
}
