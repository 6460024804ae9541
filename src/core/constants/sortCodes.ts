/**
 * How lists and pinned pages are sorted and grouped. The first entry of each list is the default.
 * "sort." and a key name the option's label; grouping by day has none, since no screen shows it.
 */
export const PIN_PAGES_SORT_TYPE = [
  { key: 'sort-date', value: 1 },
  { key: 'sort-amount', value: 2 },
] as const

/** The tens digit is the sort that the order belongs to, the units digit is 1 for descending. */
export const PIN_PAGES_ORDER_BY_TYPE = [
  { key: 'ob-new-to-old', value: 11 },
  { key: 'ob-old-to-new', value: 10 },
  { key: 'ob-high-to-low', value: 21 },
  // With a "d", as the dictionaries name its text.
  { key: 'od-low-to-high', value: 20 },
] as const

export const PIN_PAGES_GROUP_BY_TYPE = [
  { key: 'gb-date', value: 1 },
  { key: 'gb-week', value: 2 },
  { key: 'gb-month', value: 3 },
] as const
