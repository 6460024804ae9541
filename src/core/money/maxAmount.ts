/**
 * Amounts must be below this limit. The keypad accepts ten digits, and calculator results can be slightly
 * longer.
 */
export const MAX_AMOUNT = 1e12
