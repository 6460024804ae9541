import { takingTurns } from '@/core/utils/takingTurns'

/**
 * What concerns the quick pins reaches the server one after the other, also from an editor that was left:
 * who opens it again is shown what has come of the moves before.
 */
export const inTurn = takingTurns()
