import { type ComponentProps, useEffect, useEffectEvent } from 'react'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useObject } from '@/core/database/RealmProvider'
import { toTransaction } from '@/data/transaction/storedTransaction'
import { TransactionCard } from '@/feature/Chat/card/TransactionCard/TransactionCard'
import { useOpenTransaction } from '@/feature/Chat/card/TransactionCard/useOpenTransaction'
import { registerTransactionRow } from '@/feature/Chat/card/textActions'

interface ListedTransactionProps extends ComponentProps<typeof TransactionCard> {
  /** Whether the user can also choose the transaction by typing or saying its name and amount. */
  isSelectableByText: boolean
}

/**
 * A row in a list of transactions. The user may have edited or deleted a local transaction since
 * the list was created, so the row shows its current state. The server updates its own lists.
 */
export function ListedTransaction({
  transaction,
  isSelectableByText,
  ...card
}: ListedTransactionProps) {
  const storedTransaction = useObject(TransactionsCollection, transaction._id)
  const currentTransaction = storedTransaction
    ? { ...transaction, ...toTransaction(storedTransaction) }
    : transaction
  const openDetail = useOpenTransaction()

  const isSelectable =
    isSelectableByText && !currentTransaction.isDeleted && !currentTransaction.isDisabled
  const getTransaction = useEffectEvent(() => currentTransaction)
  const openTransaction = useEffectEvent(() => openDetail(currentTransaction._id))
  useEffect(() => {
    if (isSelectable)
      return registerTransactionRow({ read: () => getTransaction(), open: () => openTransaction() })
  }, [isSelectable])

  return <TransactionCard transaction={currentTransaction} {...card} />
}
