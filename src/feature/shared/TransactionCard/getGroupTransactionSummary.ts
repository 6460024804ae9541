import { toAmount, toHundredths } from '@/core/money/hundredths'
import type { TranslationKey } from '@/core/translation/keys'
import type { TransactionMember, TransactionRow } from '@/core/types/transaction'
import { getCategoryForUser, isMemberWithId } from '@/data/transaction/getCategoryForUser'

/** What a group's transaction means for one member. */
interface TransactionSummary {
  kind: ReturnType<typeof getCategoryForUser>
  /** The amount that the member paid, owes, sent or received. */
  amount: number
  /**
   * If the member paid a bill, the amount that the others owe. If another member paid, the total of
   * the bill.
   */
  secondAmount?: number
  /** The number of members who share a bill. */
  splitBetween?: number
  /** The text before the names of the other members, such as "Paid by". */
  caption: TranslationKey
  /** Empty if nobody else shares the bill. */
  others: readonly (TransactionMember | null | undefined)[]
}

const subtract = (amount: number, subtrahend: number) =>
  toAmount(toHundredths(amount) - toHundredths(subtrahend))

export function getGroupTransactionSummary(
  transaction: TransactionRow,
  userId: string,
): TransactionSummary {
  const { amount, paidBy, sendBy, recipient } = transaction
  const kind = getCategoryForUser(transaction, userId)
  if (kind === 'received-money') {
    return { kind, amount, caption: 'filter.receivedFrom', others: [sendBy] }
  }
  if (kind === 'send-money') return { kind, amount, caption: 'filter.sentTo', others: [recipient] }

  const shares = transaction.splitFor ?? []
  const ownShare = shares.find((share) => isMemberWithId(share, userId))
  const others = shares.filter((share) => share !== ownShare)
  const isOnlyForUser = ownShare !== undefined && others.length === 0
  const ownPart = paidBy?.amount ?? 0
  const splitBetween = shares.length
  return kind === 'self-paid'
    ? {
        kind,
        splitBetween,
        amount: ownPart,
        secondAmount: isOnlyForUser ? undefined : subtract(amount, ownPart),
        caption: 'filter.paidFor',
        others,
      }
    : {
        kind,
        splitBetween,
        amount: ownShare?.amount ?? 0,
        secondAmount: isOnlyForUser ? undefined : amount,
        caption: 'filter.paidBy',
        others: isOnlyForUser ? [] : [paidBy],
      }
}
