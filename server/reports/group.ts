import { type Hundredths, sum } from '../base/money.ts'
import type { Entry } from '../transactions/entries.ts'
import { shareOf } from '../transactions/transaction.ts'
import { ofType, total } from './amounts.ts'

/** Adds amounts up under the member that each belongs to. */
export class MemberSums extends Map<string, Hundredths> {
  add(memberId: string | null, amount: Hundredths) {
    if (memberId && amount !== 0) this.set(memberId, (this.get(memberId) ?? 0) + amount)
  }
}

/** The part of a balance that is open in all; nothing when that is owed the other way round. */
const withinOpen = (balance: Hundredths, open: Hundredths): Hundredths =>
  balance > 0 ? Math.max(0, Math.min(balance, open)) : Math.min(0, Math.max(balance, open))

/**
 * What the transactions of a group mean for one of its members; all in one currency. Of chosen members
 * only their own debts count, and not what others owe from the same bills.
 *
 * `open` has the balances of all time. Nobody owes more for a period than those say: what is paid back in it
 * may be for a bill from before, and whoever got the money owes nothing for that.
 */
export function groupSums(
  rows: readonly Entry[],
  me: string,
  open?: ReadonlyMap<string, Hundredths>,
  chosen: readonly (string | null)[] = [],
) {
  const paidForMembers = new MemberSums()
  const paidByMembers = new MemberSums()
  const sentTo = new MemberSums()
  const receivedFrom = new MemberSums()
  /** Above zero the member owes me, below zero I owe the member. */
  const balances = new MemberSums()

  for (const row of rows) {
    const isMine = row.userId === me
    if (row.type === 'SEND_MONEY' && isMine) {
      sentTo.add(row.recipientId, row.amount)
      balances.add(row.recipientId, row.amount)
    } else if (row.type === 'SEND_MONEY' && row.recipientId === me) {
      receivedFrom.add(row.userId, row.amount)
      balances.add(row.userId, -row.amount)
    } else if (isMine) {
      for (const { memberId, amount } of row.splitFor) {
        paidForMembers.add(memberId, amount)
        if (memberId !== me) balances.add(memberId, amount)
      }
    } else {
      paidByMembers.add(row.userId, shareOf(row, me))
      balances.add(row.userId, -shareOf(row, me))
    }
  }
  if (open) {
    for (const [memberId, balance] of balances) {
      balances.set(memberId, withinOpen(balance, open.get(memberId) ?? 0))
    }
  }

  const owed = [...balances].flatMap(([memberId, balance]) =>
    chosen.length === 0 || chosen.includes(memberId) ? balance : [],
  )
  const expenses = ofType(rows, 'GROUP_EXPENSE')
  const all = (sums: MemberSums) => sum([...sums.values()])
  return {
    paidForMembers,
    paidByMembers,
    sentTo,
    receivedFrom,
    balances,
    totals: {
      expense: sum(expenses.map((row) => shareOf(row, me))),
      paidBy: total(expenses.filter((row) => row.userId === me)),
      paidFor: all(paidByMembers),
      send: all(sentTo),
      received: all(receivedFrom),
      receivable: sum(owed.filter((balance) => balance > 0)),
      debt: -sum(owed.filter((balance) => balance < 0)),
    },
  }
}
