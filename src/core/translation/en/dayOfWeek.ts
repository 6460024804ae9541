/**
 * Full weekday names, starting on Monday, and a label for all seven.
 */
export const dayOfWeek = {
  mon: 'Monday',
  tue: 'Tuesday',
  wed: 'Wednesday',
  thu: 'Thursday',
  fri: 'Friday',
  sat: 'Saturday',
  sun: 'Sunday',
  everyDay: 'Every day',
}
