/**
 * Short weekday names; unlike dayOfWeek, this group has no everyDay.
 */
export const shortDayOfWeek = {
  mon: 'Mon',
  tue: 'Tues',
  wed: 'Wed',
  thu: 'Thu',
  fri: 'Fri',
  sat: 'Sat',
  sun: 'Sun',
}
