import { takingTurns } from '@/core/utils/takingTurns'

/**
 * Runs the moves of quick pins one after another: there is room for four, so a pin can often only be added after another one
 * was removed. The editor loads its lists in the same queue, so they include the moves that were made before.
 */
export const inTurn = takingTurns()
