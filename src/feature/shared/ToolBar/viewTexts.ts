import {
  PIN_PAGES_GROUP_BY_TYPE,
  PIN_PAGES_ORDER_BY_TYPE,
  PIN_PAGES_SORT_TYPE,
} from '@/core/constants'
import { EXPENSE_CATEGORIES, INCOME_CATEGORIES } from '@/core/constants/categories'
import type { useTranslate } from '@/core/translation/useTranslate'
import type { TransactionSort } from '@/core/types/transaction'
import { category } from '@/core/utils/category'
import { DEFAULT_SORT } from '@/data/transaction/transactionView'

// These texts describe the filters and the order of a list. They appear in chips and in the titles
// of pins.

type Translation = ReturnType<typeof useTranslate>

const CATEGORY_KINDS = {
  income: { all: INCOME_CATEGORIES, allText: 'transactionHistory.allIncome' },
  expense: { all: EXPENSE_CATEGORIES, allText: 'transactionHistory.allExpense' },
} as const

/**
 * Returns the names of the selected categories, or a single text such as "All income" if all are
 * selected.
 */
export function getSelectedCategoryNames(
  kind: keyof typeof CATEGORY_KINDS,
  codes: readonly string[],
  { t, tText }: Translation,
) {
  const { all: allCategories, allText } = CATEGORY_KINDS[kind]
  if (codes.length === allCategories.length) return [t(allText)]
  return codes.map((code) => tText(category(code).category))
}

/**
 * Returns the names of a list's order and grouping. A name is empty if the list uses the default.
 */
export function getSortAndGroupNames(
  { sortBy, orderBy, groupBy }: TransactionSort,
  { t, tText }: Translation,
): [sort: string, group: string] {
  const getName = (table: readonly { key: string; value: number }[], code: number | null) =>
    tText(`sort.${table.find(({ value }) => value === code)?.key}`)
  const isSorted = sortBy !== DEFAULT_SORT.sortBy || orderBy !== DEFAULT_SORT.orderBy
  const isGrouped = groupBy !== null && groupBy !== DEFAULT_SORT.groupBy
  const [sortName, orderName] = [
    getName(PIN_PAGES_SORT_TYPE, sortBy),
    getName(PIN_PAGES_ORDER_BY_TYPE, orderBy),
  ]
  return [
    isSorted ? `${t('sort.sortBy')} ${sortName} - ${orderName}` : '',
    isGrouped ? `${t('sort.groupBy')} ${getName(PIN_PAGES_GROUP_BY_TYPE, groupBy)}` : '',
  ]
}
