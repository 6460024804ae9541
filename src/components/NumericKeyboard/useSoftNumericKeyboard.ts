import { handleTypeNumericKeyboard } from '@/core/money/typedAmount'

/** What a key of the numeric keypad makes of the text; `typeAmount` also holds it to an amount's limits. */
export const useSoftNumericKeyboard = () => ({ handleTypeNumericKeyboard })
