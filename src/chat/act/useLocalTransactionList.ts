import { EXPENSE_CATEGORIES, INCOME_CATEGORIES } from '@/core/constants/categories'
import { useAppSelector } from '@/core/store/hooks'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import type { ChatPayloads, ChatPeriod } from '@/core/types/chatPayloads'
import type { Transaction } from '@/core/types/transaction'
import { toTransaction } from '@/data/transaction/storedTransaction'
import { DEFAULT_SORT } from '@/data/transaction/transactionView'
import { useTransactionsAPI } from '@/data/transaction/useTransactionsAPI'

type ListCard = ChatPayloads['transactionList']

const getKeys = (categories: readonly { key: string }[]) => categories.map(({ key }) => key)

const CATEGORIES: Record<ListCard['transactionType'], readonly string[]> = {
  BOTH: getKeys([...INCOME_CATEGORIES, ...EXPENSE_CATEGORIES]),
  INCOME: getKeys(INCOME_CATEGORIES),
  EXPENSE: getKeys(EXPENSE_CATEGORIES),
  // These two categories find nothing, because local ledgers contain no shared transactions.
  SEND_MONEY: ['send-money'],
  GROUP_EXPENSE: ['group-expense'],
}

/** The number of transactions that are saved with a message. The card loads the others from the database. */
const MAX_SAVED_TRANSACTIONS = 20

/** Returns functions that load a local ledger's transactions for a card with a list. */
export function useLocalTransactionList() {
  const currency = useAppSelector(getDefaultCurrency)?.code ?? ''
  const { getTransactionRealm } = useTransactionsAPI()

  const findTransactions = ({ from, to }: ChatPeriod, type: ListCard['transactionType']) =>
    getTransactionRealm({
      categories: CATEGORIES[type],
      // The period "all the time" has no bounds.
      range: { from: from || null, to: to || null },
      sort: DEFAULT_SORT,
      currency,
    })

  return {
    loadList(period: ChatPeriod, type: ListCard['transactionType']) {
      const { totalIncome, totalExpense, transactionGroups } = findTransactions(period, type)
      return {
        totalIncome,
        totalExpense,
        count: transactionGroups.length,
        transactions: transactionGroups.slice(0, MAX_SAVED_TRANSACTIONS).map(toTransaction),
      }
    },

    /** Returns the transactions of the period that are not saved with the message. */
    loadRemaining(
      period: ChatPeriod,
      type: ListCard['transactionType'],
      savedTransactions: readonly Transaction[],
    ): readonly Transaction[] {
      const ids = new Set(savedTransactions.map(({ _id }) => _id))
      const { transactionGroups } = findTransactions(period, type)
      const lastSavedIndex = transactionGroups.findLastIndex(({ _id }) => ids.has(_id))
      return transactionGroups.slice(lastSavedIndex + 1).map(toTransaction)
    },
  }
}
