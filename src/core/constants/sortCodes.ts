// What the sort of a list or of a pinned page holds: app and server mean the same by these codes.

export const SORT_BY = { date: 1, amount: 2 } as const

/** The tens digit is the sort that the order belongs to, the units digit is 1 for descending. */
export const ORDER_BY = { newToOld: 11, oldToNew: 10, highToLow: 21, lowToHigh: 20 } as const

export const GROUP_BY = { date: 1, week: 2, month: 3 } as const

/**
 * How lists and pinned pages are sorted and grouped. The first entry of each list is the default.
 * "sort." and a key name the option's label; grouping by day has none, since no screen shows it.
 */
export const PIN_PAGES_SORT_TYPE = [
  { key: 'sort-date', value: SORT_BY.date },
  { key: 'sort-amount', value: SORT_BY.amount },
] as const

export const PIN_PAGES_ORDER_BY_TYPE = [
  { key: 'ob-new-to-old', value: ORDER_BY.newToOld },
  { key: 'ob-old-to-new', value: ORDER_BY.oldToNew },
  { key: 'ob-high-to-low', value: ORDER_BY.highToLow },
  // With a "d", as the dictionaries name its text.
  { key: 'od-low-to-high', value: ORDER_BY.lowToHigh },
] as const

export const PIN_PAGES_GROUP_BY_TYPE = [
  { key: 'gb-date', value: GROUP_BY.date },
  { key: 'gb-week', value: GROUP_BY.week },
  { key: 'gb-month', value: GROUP_BY.month },
] as const
