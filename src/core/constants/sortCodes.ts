// Sort codes of lists and pinned pages. They are shared with the server, so never change them.

export const SORT_BY = { date: 1, amount: 2 } as const

/** The first digit is the `SORT_BY` code, the second is 1 for descending and 0 for ascending order. */
export const ORDER_BY = { newToOld: 11, oldToNew: 10, highToLow: 21, lowToHigh: 20 } as const

export const GROUP_BY = { date: 1, week: 2, month: 3 } as const

/** Sort options, with the default first. The translation key of a label is "sort." plus the option's key. */
export const PIN_PAGES_SORT_TYPE = [
  { key: 'sort-date', value: SORT_BY.date },
  { key: 'sort-amount', value: SORT_BY.amount },
] as const

export const PIN_PAGES_ORDER_BY_TYPE = [
  { key: 'ob-new-to-old', value: ORDER_BY.newToOld },
  { key: 'ob-old-to-new', value: ORDER_BY.oldToNew },
  { key: 'ob-high-to-low', value: ORDER_BY.highToLow },
  // The key starts with "od" instead of "ob", because the translation key does too.
  { key: 'od-low-to-high', value: ORDER_BY.lowToHigh },
] as const

export const PIN_PAGES_GROUP_BY_TYPE = [
  { key: 'gb-date', value: GROUP_BY.date },
  { key: 'gb-week', value: GROUP_BY.week },
  { key: 'gb-month', value: GROUP_BY.month },
] as const
