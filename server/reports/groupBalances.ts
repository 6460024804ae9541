import { type Hundredths, sumHundredths } from '../base/money.ts'
import type { Entry } from '../transactions/entries.ts'
import { getMemberShare } from '../transactions/transaction.ts'
import { filterByType } from './convertEntriesToCurrency.ts'

/** The sum of amounts for each member. */
export class MemberSums extends Map<string, Hundredths> {
  add(memberId: string | null, amount: Hundredths) {
    if (memberId && amount !== 0) this.set(memberId, (this.get(memberId) ?? 0) + amount)
  }
}

/** Returns how much the other members owe the member `me` for one transaction. Negative amounts are owed by `me`. */
export function getOwedAmounts(
  entry: Entry,
  me: string,
): [memberId: string | null, amount: Hundredths][] {
  const isMine = entry.userId === me
  if (entry.type === 'SEND_MONEY' && isMine) return [[entry.recipientId, entry.amount]]
  if (entry.type === 'SEND_MONEY' && entry.recipientId === me)
    return [[entry.userId, -entry.amount]]
  if (!isMine) return [[entry.userId, -getMemberShare(entry, me)]]
  return entry.splitFor.flatMap(({ memberId, amount }) =>
    memberId === me ? [] : [[memberId, amount]],
  )
}

/** Returns how much each member owes the member `me` in total. Negative amounts are owed by `me`. */
export function calculateMemberBalances(entries: readonly Entry[], me: string): MemberSums {
  const balances = new MemberSums()
  for (const entry of entries) {
    for (const [memberId, amount] of getOwedAmounts(entry, me)) balances.add(memberId, amount)
  }
  return balances
}

export function sumBalances(balances: ReadonlyMap<string, Hundredths>) {
  const amounts = [...balances.values()]
  return {
    receivable: sumHundredths(amounts.filter((amount) => amount > 0)),
    debt: -sumHundredths(amounts.filter((amount) => amount < 0)),
  }
}

/** Adds up what the member `me` paid, sent and received. All entries must have the same currency. */
export function sumGroupEntries(entries: readonly Entry[], me: string) {
  const paidForMembers = new MemberSums()
  const paidByMembers = new MemberSums()
  const sentTo = new MemberSums()
  const receivedFrom = new MemberSums()

  for (const entry of entries) {
    const isMine = entry.userId === me
    if (entry.type === 'SEND_MONEY' && isMine) {
      sentTo.add(entry.recipientId, entry.amount)
    } else if (entry.type === 'SEND_MONEY' && entry.recipientId === me) {
      receivedFrom.add(entry.userId, entry.amount)
    } else if (isMine) {
      for (const { memberId, amount } of entry.splitFor) {
        paidForMembers.add(memberId, amount)
      }
    } else {
      paidByMembers.add(entry.userId, getMemberShare(entry, me))
    }
  }
  const expenses = filterByType(entries, 'GROUP_EXPENSE')
  const getTotal = (sums: MemberSums) => sumHundredths([...sums.values()])
  return {
    paidForMembers,
    paidByMembers,
    sentTo,
    receivedFrom,
    totals: {
      expense: sumHundredths(expenses.map((entry) => getMemberShare(entry, me))),
      // Adds up the shares. Converted to another currency, they can differ from the bill by a rounding error.
      paidBy: getTotal(paidForMembers),
      paidFor: getTotal(paidByMembers),
      send: getTotal(sentTo),
      received: getTotal(receivedFrom),
    },
  }
}
