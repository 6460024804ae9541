export const SECTIONS = 5

/** What one section of an axis may stand for, up to a power of ten: its labels are read at a glance. */
const STEPS = [1, 2, 3, 4, 5, 6, 8, 10]

/** The lowest top of an axis that has all amounts below it and round figures at its sections. */
export function axisTop(maxValue: number) {
  const least = maxValue / SECTIONS
  const scale = 10 ** Math.floor(Math.log10(least))
  const step = STEPS.find((step) => step * scale >= least) ?? 10
  // Tenths have no exact binary form: 3 * 0.1 * 5 is a little more than 1.5.
  return Number((step * scale * SECTIONS).toPrecision(12))
}
