import { EXPENSE_CATEGORIES, INCOME_CATEGORIES } from '@/core/constants/categories'
import { useAppSelector } from '@/core/store/hooks'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import type { ChatPayloads, ChatPeriod } from '@/core/types/chatPayloads'
import type { Transaction } from '@/core/types/transaction'
import { toTransaction } from '@/data/transaction/storedTransaction'
import { DEFAULT_SORT } from '@/data/transaction/transactionView'
import { useTransactionsAPI } from '@/data/transaction/useTransactionsAPI'

type ListCard = ChatPayloads['transactionList']

const keysOf = (categories: readonly { key: string }[]) => categories.map(({ key }) => key)

const CATEGORIES: Record<ListCard['transactionType'], readonly string[]> = {
  BOTH: keysOf([...INCOME_CATEGORIES, ...EXPENSE_CATEGORIES]),
  INCOME: keysOf(INCOME_CATEGORIES),
  EXPENSE: keysOf(EXPENSE_CATEGORIES),
  // Nobody shares a ledger on the device.
  SEND_MONEY: ['send-money'],
  GROUP_EXPENSE: ['group-expense'],
}

/** A message is kept for good: it holds what its card shows, and the ledger the thousands behind that. */
const MOST_HELD = 20

/** The transactions of the selected profile on the device, as a message lists them. */
export function useListOnDevice() {
  const currency = useAppSelector(getDefaultCurrency)?.code ?? ''
  const { getTransactionRealm } = useTransactionsAPI()

  const find = ({ from, to }: ChatPeriod, type: ListCard['transactionType']) =>
    getTransactionRealm({
      categories: CATEGORIES[type],
      // All time has neither.
      range: { from: from || null, to: to || null },
      sort: DEFAULT_SORT,
      currency,
    })

  return {
    readList(period: ChatPeriod, type: ListCard['transactionType']) {
      const { totalIncome, totalExpense, transactionGroups } = find(period, type)
      return {
        totalIncome,
        totalExpense,
        count: transactionGroups.length,
        transactions: transactionGroups.slice(0, MOST_HELD).map(toTransaction),
      }
    },

    /** What the ledger has behind the rows that a message holds. */
    readRest(
      period: ChatPeriod,
      type: ListCard['transactionType'],
      held: readonly Transaction[],
    ): readonly Transaction[] {
      const ids = new Set(held.map(({ _id }) => _id))
      const { transactionGroups } = find(period, type)
      const lastHeld = transactionGroups.findLastIndex(({ _id }) => ids.has(_id))
      return transactionGroups.slice(lastHeld + 1).map(toTransaction)
    },
  }
}
