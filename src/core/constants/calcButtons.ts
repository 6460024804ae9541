/** The keys of the calculator, in rows of four. */
export const CALC_BUTTONS = [
  ...['C', '÷', '×', '⌫'],
  ...[7, 8, 9, '-'],
  ...[4, 5, 6, '+'],
  ...[1, 2, 3, '='],
  ...[0, '%', ','],
] as const
