import { type ComponentProps, useEffect, useEffectEvent } from 'react'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useObject } from '@/core/database/RealmProvider'
import { toTransaction } from '@/data/transaction/storedTransaction'
import { TransactionCard } from '@/feature/Chat/card/TransactionCard/TransactionCard'
import { useOpenTransaction } from '@/feature/Chat/card/TransactionCard/useOpenTransaction'
import { registerTransactionRow } from '@/feature/Chat/card/textActions'

interface ListedTransactionProps extends ComponentProps<typeof TransactionCard> {
  /** Whether the user can also choose the transaction by typing or saying its name and amount. */
  isOfferedByWords: boolean
}

/**
 * A row in a list of transactions. A local transaction is shown in its current state, so that it
 * appears as deleted when the user returns from deleting it. Only `isDisabled` always comes from
 * the message. The server updates its own messages.
 */
export function ListedTransaction({
  transaction,
  isOfferedByWords,
  ...card
}: ListedTransactionProps) {
  const storedTransaction = useObject(TransactionsCollection, transaction._id)
  const currentTransaction = storedTransaction
    ? { ...transaction, ...toTransaction(storedTransaction) }
    : transaction
  const openDetail = useOpenTransaction()

  const isOffered =
    isOfferedByWords && !currentTransaction.isDeleted && !currentTransaction.isDisabled
  const getTransaction = useEffectEvent(() => currentTransaction)
  const openTransaction = useEffectEvent(() => openDetail(currentTransaction._id))
  useEffect(() => {
    if (isOffered)
      return registerTransactionRow({ read: () => getTransaction(), open: () => openTransaction() })
  }, [isOffered])

  return <TransactionCard transaction={currentTransaction} {...card} />
}
