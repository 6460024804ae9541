import type { ComponentProps } from 'react'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useObject } from '@/core/database/RealmProvider'
import { toTransaction } from '@/data/transaction/storedTransaction'
import { TransactionCard } from '@/feature/Chat/card/TransactionCard/TransactionCard'

/**
 * A row that leads to a transaction of the device shows it as it is now: whoever comes back from deleting
 * it finds it deleted. Whether the row is locked is the message's. What is the server's, the server brings
 * up to date itself.
 */
export function ListedTransaction({
  transaction,
  ...card
}: ComponentProps<typeof TransactionCard>) {
  const stored = useObject(TransactionsCollection, transaction._id)
  const present = stored ? { ...transaction, ...toTransaction(stored) } : transaction
  return <TransactionCard transaction={present} {...card} />
}
