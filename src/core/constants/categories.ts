/**
 * Category codes. Transactions store all of them except the three that are used only for display.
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
  /** What the recipient of a transfer sees instead of SEND_MONEY. Never stored. */
  RECEIVED_MONEY: 'received-money',
  SEND_MONEY: 'send-money',
  /** Shown for a group expense that another member paid. Never stored. */
  OTHER_PAID: 'other-paid',
  /** Shown for a group expense that the user paid. Never stored. */
  SELF_PAID: 'self-paid',
  GROUP_EXPENSE: 'group-expense',
} as const

export const INCOME_CATEGORIES = [{ key: 'active-income' }, { key: 'passive-income' }] as const

/** The expense categories, also called jars, in the order used on every screen. */
export const EXPENSE_CATEGORIES = [
  { key: 'necessities' },
  { key: 'play' },
  { key: 'education' },
  { key: 'financial-freedom' },
  { key: 'long-term' },
  { key: 'give' },
] as const

export type JarType = (typeof EXPENSE_CATEGORIES)[number]['key']
