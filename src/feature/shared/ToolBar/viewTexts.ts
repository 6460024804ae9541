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

// What a list shows, in the words of its chips and of the titles of its pins.

type Translation = ReturnType<typeof useTranslate>

const KINDS = {
  income: { all: INCOME_CATEGORIES, allText: 'transactionHistory.allIncome' },
  expense: { all: EXPENSE_CATEGORIES, allText: 'transactionHistory.allExpense' },
} as const

/** The names of the chosen categories, or a single one for all that there are. */
export function categoryTexts(
  kind: keyof typeof KINDS,
  codes: readonly string[],
  { t, tText }: Translation,
) {
  const { all, allText } = KINDS[kind]
  if (codes.length === all.length) return [t(allText)]
  return codes.map((code) => tText(category(code).category))
}

/** How it is sorted and how it is grouped, each empty where that is as in every list at first. */
export function sortTexts(
  { sortBy, orderBy, groupBy }: TransactionSort,
  { t, tText }: Translation,
): [sort: string, group: string] {
  const nameOf = (table: readonly { key: string; value: number }[], code: number | null) =>
    tText(`sort.${table.find(({ value }) => value === code)?.key}`)
  const isSorted = sortBy !== DEFAULT_SORT.sortBy || orderBy !== DEFAULT_SORT.orderBy
  const isGrouped = groupBy !== null && groupBy !== DEFAULT_SORT.groupBy
  const [by, order] = [
    nameOf(PIN_PAGES_SORT_TYPE, sortBy),
    nameOf(PIN_PAGES_ORDER_BY_TYPE, orderBy),
  ]
  return [
    isSorted ? `${t('sort.sortBy')} ${by} - ${order}` : '',
    isGrouped ? `${t('sort.groupBy')} ${nameOf(PIN_PAGES_GROUP_BY_TYPE, groupBy)}` : '',
  ]
}
