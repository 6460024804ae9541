import type { Account } from '../accounts/account.ts'
import { toUnits } from '../base/money.ts'
import { readPage } from '../base/paging.ts'
import type { Input } from '../base/schemaTypes.ts'
import { readableProfile } from '../profiles/access.ts'
import { isGroup, mainCurrency } from '../profiles/profile.ts'
import { inCurrency, ofType, total } from '../reports/amounts.ts'
import { groupSums } from '../reports/group.ts'
import { findTransactions } from '../transactions/filter.ts'

/** The card that shows each kind of list. */
const KINDS = new Map<string | null | undefined, string>([
  ['EXPENSE', 'LIST_EXPENSE'],
  ['GROUP_EXPENSE', 'LIST_EXPENSE'],
  ['INCOME', 'LIST_INCOME'],
  ['SEND_MONEY', 'LIST_SEND_MONEY'],
])

/** The list that somebody asked the assistant for: its first page, and the totals of the whole. */
export function answerWithList(
  caller: Account,
  params: Input<'ChatListTransactionInput'>,
  pagination: Input<'PaginationInput'>,
) {
  const profile = readableProfile(caller, params.accountProfileId)
  const currency = params.currency || mainCurrency(profile)
  const { timeFilter, paidBy, paidFor, sentTo, receivedFrom } = params
  const members = { paidBy, paidFor, sentTo, receivedFrom }
  const period = { from: timeFilter?.from, to: timeFilter?.to }
  const found = findTransactions(caller, profile, { ...period, ...members })
    .filter((row) => !params.type || row.type === params.type)
    .sort((one, other) => other.date - one.date || other.createdAt - one.createdAt)
  const converted = inCurrency(found, currency)
  const expense = isGroup(profile)
    ? groupSums(converted, caller._id).totals.expense
    : total(ofType(converted, 'EXPENSE'))
  const { skip, limit, nextPage } = readPage(pagination)
  return {
    listed: found.slice(skip, skip + limit),
    payload: {
      payloadType: KINDS.get(params.type) ?? 'LIST_TRANSACTION',
      transactionList: {
        nextPage: nextPage(found.length),
        totalIncome: toUnits(total(ofType(converted, 'INCOME'))),
        totalExpense: toUnits(expense),
        currency,
        timeFilter,
        ...members,
      },
    },
  }
}
