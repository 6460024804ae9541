import { STEPS, WEIGHT_LETTERS } from './netWeights.ts'

// The weights of the model. On phones and on the server, they are part of the bundle.

export const learnedWeights = () => ({ STEPS, WEIGHT_LETTERS })

/** Whether the weights have loaded. Messages cannot be analyzed before. */
export const hasWeights = () => true

export const fetchWeights = async (): Promise<unknown> => undefined
