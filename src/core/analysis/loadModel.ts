import { STEPS, WEIGHT_CHARACTERS } from './modelWeights.ts'

// On phones and on the server, the weights of the model are part of the app's bundle.

export const getEncodedWeights = () => ({ STEPS, WEIGHT_CHARACTERS })

/** Whether the weights have been loaded. Before that, messages cannot be analyzed. */
export const isModelLoaded = () => true

export const loadModel = async (): Promise<unknown> => undefined
