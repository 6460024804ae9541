export const AXIS_SECTION_COUNT = 5

/**
 * The axis is divided into sections. The size of a section is one of these numbers multiplied by a
 * power of ten, such as 20 or 500.
 */
const ROUND_AMOUNTS = [1, 2, 3, 4, 5, 6, 8, 10]

/**
 * Returns the amount at the top of the axis: the lowest one above `maxValue` that divides the axis
 * into sections of a round size.
 */
export function getAxisMax(maxValue: number) {
  const minAmount = maxValue / AXIS_SECTION_COUNT
  const powerOfTen = 10 ** Math.floor(Math.log10(minAmount))
  const roundAmount =
    ROUND_AMOUNTS.find((roundAmount) => roundAmount * powerOfTen >= minAmount) ?? 10
  // Remove the rounding error of floating-point numbers. For example, 3 * 0.1 * 5 is slightly more
  // than 1.5.
  return Number((roundAmount * powerOfTen * AXIS_SECTION_COUNT).toPrecision(12))
}
