import { STEPS, WEIGHT_LETTERS } from './netWeights.ts'

// What the net has learned. A phone and the server have it from the start.

export const learnedWeights = () => ({ STEPS, WEIGHT_LETTERS })

/** As long as they are not there, no message can be read. */
export const hasWeights = () => true

export const fetchWeights = async (): Promise<unknown> => undefined
