import { STEPS, WEIGHT_LETTERS } from './netWeights.ts'

// On phones and on the server, the weights of the model are part of the app's bundle.

export const learnedWeights = () => ({ STEPS, WEIGHT_LETTERS })

/** Whether the weights have been loaded. Before that, messages cannot be analyzed. */
export const hasWeights = () => true

export const fetchWeights = async (): Promise<unknown> => undefined
