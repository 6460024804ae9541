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
 * A row that leads to a transaction of the device shows it as it is now: whoever comes back from deleting
 * it finds it deleted. Whether the row is locked is the message's. What is the server's, the server brings
 * up to date itself.
 */
export function ListedTransaction({
  transaction,
  isOfferedByWords,
  ...card
}: ListedTransactionProps) {
  const stored = useObject(TransactionsCollection, transaction._id)
  const present = stored ? { ...transaction, ...toTransaction(stored) } : transaction
  const openDetail = useOpenDetail()

  const isOffered = isOfferedByWords && !present.isDeleted && !present.isDisabled
  const read = useEffectEvent(() => present)
  const open = useEffectEvent(() => openDetail(present._id))
  useEffect(() => {
    if (isOffered) return offerRow({ read: () => read(), open: () => open() })
  }, [isOffered])

  return <TransactionCard transaction={present} {...card} />
}
