import { type ComponentProps, useEffect, useEffectEvent } from 'react'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useObject } from '@/core/database/RealmProvider'
import { toTransaction } from '@/data/transaction/storedTransaction'
import { offerRow } from '@/feature/Chat/card/pressByWords'
import { TransactionCard } from '@/feature/Chat/card/TransactionCard/TransactionCard'
import { useOpenDetail } from '@/feature/Chat/card/TransactionCard/useOpenDetail'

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
  const openDetail = useOpenDetail()

  const isOffered =
    isOfferedByWords && !currentTransaction.isDeleted && !currentTransaction.isDisabled
  const getTransaction = useEffectEvent(() => currentTransaction)
  const openTransaction = useEffectEvent(() => openDetail(currentTransaction._id))
  useEffect(() => {
    if (isOffered) return offerRow({ read: () => getTransaction(), open: () => openTransaction() })
  }, [isOffered])

  return <TransactionCard transaction={currentTransaction} {...card} />
}
