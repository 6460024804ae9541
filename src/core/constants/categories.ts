/**
 * Codes that transactions store, and the three kinds that only the display tells apart.
 * @toCome
 */
export const CATEGORY_TYPE = {
  ACTIVE_INCOME: 'active-income',
  PASSIVE_INCOME: 'passive-income',
  NECESSITIES: 'necessities',
  PLAY: 'play',
  EDUCATION: 'education',
  FINANCIAL_FREEDOM: 'financial-freedom',
  LONG_TERM: 'long-term',
  GIVE: 'give',
  /** A money transfer as its recipient sees it; never stored. */
  RECEIVED_MONEY: 'received-money',
  SEND_MONEY: 'send-money',
  /** A group expense that another member paid; never stored. */
  OTHER_PAID: 'other-paid',
  /** A group expense that the user paid; never stored. */
  SELF_PAID: 'self-paid',
  GROUP_EXPENSE: 'group-expense',
} as const

export const INCOME_CATEGORIES = [{ key: 'active-income' }, { key: 'passive-income' }] as const

/** The six jars, in the order in which every screen lists them. */
export const EXPENSE_CATEGORIES = [
  { key: 'necessities' },
  { key: 'play' },
  { key: 'education' },
  { key: 'financial-freedom' },
  { key: 'long-term' },
  { key: 'give' },
] as const

export type JarType = (typeof EXPENSE_CATEGORIES)[number]['key']
