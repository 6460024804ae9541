import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useRealmQuery } from '@/core/database/RealmProvider'
import { toAmount, toHundredths } from '@/core/money/hundredths'
import { useAppSelector } from '@/core/store/hooks'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import type { ChatPayloads } from '@/core/types/chatPayloads'
import { createAmountCalculator } from '@/data/transaction/queryStoredTransactions'

/**
 * Returns the totals of a list. The user may have edited or deleted local transactions since the list was created, so the
 * totals contain their current amounts. The server updates the totals of its own lists.
 */
export function useListTotals(list: ChatPayloads['transactionList']['transactionGroups']) {
  const currency = useAppSelector(getDefaultCurrency)?.code ?? ''
  const storedRates = useRealmQuery(ExchangeRateCollection)
  const storedTransactions = useRealmQuery(TransactionsCollection)

  const ids = new Set(list?.transactions.map(({ _id }) => _id))
  const current = storedTransactions.filter(({ _id }) => ids.has(_id))
  const currentIds = new Set<string>(current.map(({ _id }) => _id))
  const listed = list?.transactions.filter(({ _id }) => currentIds.has(_id)) ?? []

  const { sumByType } = createAmountCalculator(currency, storedRates)
  const before = sumByType(listed)
  const after = sumByType(current)
  const updateTotal = (total: number | null | undefined, type: 'INCOME' | 'EXPENSE') =>
    toAmount(toHundredths(total ?? 0) + after[type] - before[type])
  return {
    totalIncome: updateTotal(list?.totalIncome, 'INCOME'),
    totalExpense: updateTotal(list?.totalExpense, 'EXPENSE'),
  }
}
