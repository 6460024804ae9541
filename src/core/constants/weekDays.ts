/** The weekdays, as reminders store them. */
export const DAY_OF_WEEK = [
  { key: 'Mon' },
  { key: 'Tue' },
  { key: 'Wed' },
  { key: 'Thu' },
  { key: 'Fri' },
  { key: 'Sat' },
  { key: 'Sun' },
] as const

export type WeekDay = (typeof DAY_OF_WEEK)[number]['key']
