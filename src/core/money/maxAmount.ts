/**
 * Amounts must be less than this. The keypad accepts ten digits, but the result of a calculation can be longer.
 */
export const MAX_AMOUNT = 1e12
