import { takingTurns } from '@/core/utils/takingTurns'

/**
 * The moves of the quick pins stand in their order, also those from an editor that was left: who opens it again is
 * shown what has come of them.
 */
export const inTurn = takingTurns()
