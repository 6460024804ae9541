import { handleTypeNumericKeyboard } from '@/core/money/typedAmount'

/** Returns a function that applies a key to a text. Unlike `applyKeyToAmount`, it does not limit the amount. */
export const useSoftNumericKeyboard = () => ({ handleTypeNumericKeyboard })
