/*
 * Draws three coins in a row that hop one after another, from left to right, and then rest for the
 * remainder of the loop.
 */
import { COLORS } from '@/core/constants/colors'
import type { AnimatedLayer, VectorAnimationSource } from './vectorAnimationSource'

const createCoin = (x: number, color: string, phase: number): AnimatedLayer => ({
  paths: [{ d: `M${x - 12} 60a12 12 0 1 0 24 0a12 12 0 1 0-24 0`, fill: color }],
  keyframes: {
    '0%': { transform: [{ translateY: '0%' }] },
    '30%': { transform: [{ translateY: '-20%' }] },
    '60%': { transform: [{ translateY: '0%' }] },
    '100%': { transform: [{ translateY: '0%' }] },
  },
  timing: 'ease-in-out',
  phase,
})

/**
 * The phases differ by 0.15, so each coin runs 0.15 × 1200 = 180 ms ahead of the one to its right.
 */
export const bouncingCoins: VectorAnimationSource = {
  width: 120,
  height: 120,
  duration: 1200,
  layers: [
    createCoin(24, COLORS.PRIMARY60, 0.3),
    createCoin(60, COLORS.ACCENT3, 0.15),
    createCoin(96, COLORS.WARNING50, 0),
  ],
}
