/**
 * Names the lengths of a range; date is shown as "Day".
 */
export const typeRange = {
  date: 'Day',
  week: 'Week',
  month: 'Month',
}
