import { COLORS } from '@/core/constants/colors'
import type { VectorAnimationSource } from './vectorAnimationSource'

/** A coin drops into Tavi Ro, who nods at each one. */
export const savingCoin: VectorAnimationSource = {
  width: 200,
  height: 200,
  duration: 1600,
  layers: [
    {
      paths: [
        { d: 'M80 60a20 20 0 1 0 40 0a20 20 0 1 0-40 0', fill: COLORS.ACCENT3 },
        {
          d: 'M88 60a12 12 0 1 0 24 0a12 12 0 1 0-24 0',
          fill: 'none',
          stroke: COLORS.ACCENT5,
          strokeWidth: 4,
          strokeOpacity: 0.55,
        },
      ],
      keyframes: {
        '0%': { transform: [{ translateY: '-22%' }], opacity: 0 },
        '15%': { transform: [{ translateY: '-20%' }], opacity: 1 },
        '50%': { transform: [{ translateY: '12%' }], opacity: 1 },
        '51%': { transform: [{ translateY: '12%' }], opacity: 0 },
        '100%': { transform: [{ translateY: '12%' }], opacity: 0 },
      },
      timing: 'ease-in',
    },
    {
      paths: [
        {
          d: 'M62 74H138C138 84 164 90 164 120V142C164 168 148 182 122 182H78C52 182 36 168 36 142V120C36 90 62 84 62 74Z',
          fill: COLORS.PRIMARY50,
        },
        { d: 'M61 62H139A10 10 0 0 1 139 82H61A10 10 0 0 1 61 62Z', fill: COLORS.PRIMARY80 },
        { d: 'M70 128a8 10 0 1 0 16 0a8 10 0 1 0-16 0', fill: COLORS.NEUTRAL100 },
        { d: 'M114 128a8 10 0 1 0 16 0a8 10 0 1 0-16 0', fill: COLORS.NEUTRAL100 },
        {
          d: 'M90 146Q100 156 110 146',
          fill: 'none',
          stroke: COLORS.NEUTRAL100,
          strokeWidth: 6,
          strokeLinecap: 'round',
        },
      ],
      keyframes: {
        '0%': { transform: [{ scaleY: 1 }] },
        '50%': { transform: [{ scaleY: 1 }] },
        '60%': { transform: [{ scaleY: 0.9 }] },
        '74%': { transform: [{ scaleY: 1.04 }] },
        '86%': { transform: [{ scaleY: 1 }] },
        '100%': { transform: [{ scaleY: 1 }] },
      },
      origin: [100, 182],
      timing: 'ease-out',
    },
  ],
}
