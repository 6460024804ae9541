import { toAmount, toHundredths } from '@/core/money/hundredths'
import type { TranslationKey } from '@/core/translation/keys'
import type { TransactionMember, TransactionRow } from '@/core/types/transaction'
import { groupCategory, isMember } from '@/data/transaction/groupCategory'

/** What a transaction of a group is to one of its members. */
interface GroupPart {
  kind: ReturnType<typeof groupCategory>
  /** What the member has paid, owes, sent or received. */
  amount: number
  /** Of a bill: what the member gets back, or all that somebody else has paid. */
  secondAmount?: number
  /** Between how many members a bill is split. */
  splitBetween?: number
  /** The other end, and what it has to do with the money. A bill for the member alone has none. */
  caption: TranslationKey
  others: readonly (TransactionMember | null | undefined)[]
}

const less = (amount: number, part: number) => toAmount(toHundredths(amount) - toHundredths(part))

export function groupPart(transaction: TransactionRow, userId: string): GroupPart {
  const { amount, paidBy, sendBy, recipient } = transaction
  const kind = groupCategory(transaction, userId)
  if (kind === 'received-money') {
    return { kind, amount, caption: 'filter.receivedFrom', others: [sendBy] }
  }
  if (kind === 'send-money') return { kind, amount, caption: 'filter.sentTo', others: [recipient] }

  const shares = transaction.splitFor ?? []
  const yours = shares.find((share) => isMember(share, userId))
  const others = shares.filter((share) => share !== yours)
  const isForYouAlone = yours !== undefined && others.length === 0
  const paid = paidBy?.amount ?? 0
  const splitBetween = shares.length
  return kind === 'self-paid'
    ? {
        kind,
        splitBetween,
        amount: paid,
        secondAmount: isForYouAlone ? undefined : less(amount, paid),
        caption: 'filter.paidFor',
        others,
      }
    : {
        kind,
        splitBetween,
        amount: yours?.amount ?? 0,
        secondAmount: isForYouAlone ? undefined : amount,
        caption: 'filter.paidBy',
        others: isForYouAlone ? [] : [paidBy],
      }
}
