export const AXIS_SECTION_COUNT = 5

/** The possible sizes of a section, apart from the power of ten. */
const ROUND_AMOUNTS = [1, 2, 3, 4, 5, 6, 8, 10]

/** Returns the end of the axis: the lowest value above all amounts that gives round sections. */
export function getAxisMax(maxValue: number) {
  const minAmount = maxValue / AXIS_SECTION_COUNT
  const powerOfTen = 10 ** Math.floor(Math.log10(minAmount))
  const roundAmount =
    ROUND_AMOUNTS.find((roundAmount) => roundAmount * powerOfTen >= minAmount) ?? 10
  // Remove the rounding error: 3 * 0.1 * 5 is slightly more than 1.5.
  return Number((roundAmount * powerOfTen * AXIS_SECTION_COUNT).toPrecision(12))
}
