/**
 * Amounts must be below this limit. The keypad accepts ten digits, and calculator results can be slightly
 * longer.
 */
export const MOST_MONEY = 1e12
