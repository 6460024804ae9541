import { type Hundredths, sumHundredths } from '../base/money.ts'
import type { Entry } from '../transactions/entries.ts'
import { getMemberShare } from '../transactions/transaction.ts'
import { filterByType, sumEntries } from './convertEntries.ts'

/** The sum of amounts for each member. */
export class MemberSums extends Map<string, Hundredths> {
  add(memberId: string | null, amount: Hundredths) {
    if (memberId && amount !== 0) this.set(memberId, (this.get(memberId) ?? 0) + amount)
  }
}

/**
 * Returns how much the other members owe the member `me` for one transaction. Negative amounts are owed by
 * `me`.
 */
export function getOwedAmounts(
  row: Entry,
  me: string,
): [memberId: string | null, amount: Hundredths][] {
  const isMine = row.userId === me
  if (row.type === 'SEND_MONEY' && isMine) return [[row.recipientId, row.amount]]
  if (row.type === 'SEND_MONEY' && row.recipientId === me) return [[row.userId, -row.amount]]
  if (!isMine) return [[row.userId, -getMemberShare(row, me)]]
  return row.splitFor.flatMap(({ memberId, amount }) =>
    memberId === me ? [] : [[memberId, amount]],
  )
}

/** Returns how much each member owes the member `me` in total. Negative amounts are owed by `me`. */
export function calculateBalances(rows: readonly Entry[], me: string): MemberSums {
  const balances = new MemberSums()
  for (const row of rows) {
    for (const [memberId, amount] of getOwedAmounts(row, me)) balances.add(memberId, amount)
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
export function sumGroupEntries(rows: readonly Entry[], me: string) {
  const paidForMembers = new MemberSums()
  const paidByMembers = new MemberSums()
  const sentTo = new MemberSums()
  const receivedFrom = new MemberSums()

  for (const row of rows) {
    const isMine = row.userId === me
    if (row.type === 'SEND_MONEY' && isMine) {
      sentTo.add(row.recipientId, row.amount)
    } else if (row.type === 'SEND_MONEY' && row.recipientId === me) {
      receivedFrom.add(row.userId, row.amount)
    } else if (isMine) {
      for (const { memberId, amount } of row.splitFor) {
        paidForMembers.add(memberId, amount)
      }
    } else {
      paidByMembers.add(row.userId, getMemberShare(row, me))
    }
  }
  const expenses = filterByType(rows, 'GROUP_EXPENSE')
  const getTotal = (sums: MemberSums) => sumHundredths([...sums.values()])
  return {
    paidForMembers,
    paidByMembers,
    sentTo,
    receivedFrom,
    totals: {
      expense: sumHundredths(expenses.map((row) => getMemberShare(row, me))),
      paidBy: sumEntries(expenses.filter((row) => row.userId === me)),
      paidFor: getTotal(paidByMembers),
      send: getTotal(sentTo),
      received: getTotal(receivedFrom),
    },
  }
}
