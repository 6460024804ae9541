import { EXPENSE_CATEGORIES, INCOME_CATEGORIES } from '../../src/core/constants/categories.ts'
import type { TransactionType } from '../../src/core/types/transaction.ts'

/** The categories of each type of transaction. The first one is the default. */
export const CATEGORIES: Record<TransactionType, readonly [string, ...string[]]> = {
  INCOME: [INCOME_CATEGORIES[0].key, INCOME_CATEGORIES[1].key],
  EXPENSE: [EXPENSE_CATEGORIES[0].key, ...EXPENSE_CATEGORIES.map(({ key }) => key)],
  SEND_MONEY: ['send-money'],
  GROUP_EXPENSE: ['group-expense'],
}
