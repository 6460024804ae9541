import { handleTypeNumericKeyboard } from '@/core/money/typedAmount'

/** Returns a function that applies a key to a number. `applyKeyToAmount` does the same, but limits the amount. */
export const useSoftNumericKeyboard = () => ({ handleTypeNumericKeyboard })
