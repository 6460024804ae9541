/*
 * Builds what is heard of transactions, bills to share, transfers and transaction lists. A single
 * transaction and the rows of a list go through describeTransaction, so both are worded the same
 * way. For an edit, tellOf decides on the headline and on whether jars and shares are worth
 * telling, and describeChanges adds the differences between the two versions. Absent parts become
 * empty entries, which the listener does not hear.
 */
import type { Transaction } from '@/core/types/transaction'
import { category } from '@/core/utils/category'
import { readChatPeriod } from '@/feature/Chat/card/readChatPeriod'
import {
  type Change,
  changedShares,
  changedTags,
  isAmountChanged,
  isJarSplitChanged,
  tellOf,
} from '@/feature/Chat/card/TransactionCRUDMemo/whatChanged'
import { groupPart } from '@/feature/shared/TransactionCard/groupPart'
import type { Listener, Say } from './Say'

/** Describes a transaction, such as "Coffee, Necessities, 3.20 $". */
function describeTransaction(
  transaction: Transaction,
  { userId, profileType, ...formatters }: Listener,
): string {
  const { description, currency } = transaction
  // In a group profile this may find the user's own part. The names of the others then replace the
  // category, and the part's amount replaces the total: with a part of 5 in a bill of 20, 5 is
  // heard.
  const part = profileType === 'GROUP' ? groupPart(transaction, userId) : undefined
  const otherMembers = part?.others.map((member) => member?.userProfileName).join(', ')
  const kind = part
    ? otherMembers && `${formatters.t(part.caption)} ${otherMembers}`
    : formatters.tText(category(transaction.category).category)
  const amount = formatters.formatAmount(part?.amount ?? transaction.amount, currency)
  // Drops missing pieces before joining, so a transaction without a description does not start
  // with a comma.
  return [description, kind, amount].filter(Boolean).join(', ')
}

type ChangeSummary = ReturnType<typeof tellOf>

/** Describes the changes that the transaction itself does not show. */
function describeChanges(
  change: Required<Change>,
  summary: ChangeSummary,
  { t, tText, formatAmount }: Listener,
) {
  const { currency, budgets } = change.after
  // Formats each version in its own currency, so an edit that also switches the currency reads
  // correctly on both sides of the arrow.
  const amounts = [change.before, change.after].map((version) =>
    formatAmount(version.amount, version.currency),
  )
  // Removed tags are not named, so an edit that leaves no other tags adds no phrase here.
  const tags = changedTags(change).flatMap(({ name, state }) => (state === 'removed' ? [] : name))
  // Needs both the summary's consent and a real difference in the split; otherwise the jars stay
  // unmentioned.
  const jars = summary.hasNewJars && isJarSplitChanged(change) ? (budgets ?? []) : []
  const shares = summary.hasNewShares ? changedShares(change) : []
  return [
    isAmountChanged(change) ? `${t('transactionCRUD.amount')}: ${amounts.join(' → ')}` : '',
    tags.length ? `${t('messagesReply.yourTags')}: ${tags.join(', ')}` : '',
    ...jars.map(
      (jar) => `${tText(category(jar.type).category)} ${formatAmount(jar.amount, currency)}`,
    ),
    ...shares
      .filter(({ state }) => state !== 'removed')
      .map(
        ({ member }) =>
          `${member.userProfileName ?? ''} ${formatAmount(member.amount ?? 0, currency)}`,
      ),
  ]
}

/** Describes what has happened to a transaction. */
export const sayChange: Say<'transaction' | 'moneySent'> = ({ payload, senderInfo }, listener) => {
  const [after, before] = [payload?.newValue?.[0], payload?.oldValue?.[0]]
  // A message without sender details counts as another member's, and its headline then has no
  // name.
  const isOtherMember = senderInfo?.senderId !== listener.userId
  const { profileType, t } = listener
  const summary = tellOf({ before, after }, { ...payload, profileType, isOtherMember })
  const name = isOtherMember ? senderInfo?.senderProfileName : ''
  // The differences need both versions. With just the new one, the headline is followed directly
  // by the transaction.
  return [
    summary.headline && `${name ?? ''} ${t(summary.headline)}`,
    ...(before && after ? describeChanges({ before, after }, summary, listener) : []),
    after && describeTransaction(after, listener),
  ]
}

/** Returns only the amount. The text above the card already asks who shares the bill. */
export const sayBill: Say<'splitBill' | 'selectRecipient'> = ({ payload }, { formatAmount }) => {
  const { amount, currency } = payload?.transactionParams ?? {}
  // A missing or unreadable amount is told as 0, since Number gives NaN for it.
  return [formatAmount(Number(amount) || 0, currency)]
}

export const sayTransfer: Say<'selectRecipient'> = (message, listener) => [
  listener.t('messagesReply.addSendMoneyAmountSuccess'),
  ...sayBill(message, listener),
]

/** The number of rows that a list shows at first. */
const SHOWN_ROWS = 3

export const sayList: Say<'transactionList'> = ({ payload, action }, listener) => {
  if (!payload) return []
  const { t, formatAmount, profileType } = listener
  const { transactionTitle, transactionType, transactionGroups: list, period } = payload
  const rows = list?.transactions ?? []
  // Totals are left out in group profiles and for messages that carry an action.
  const hasTotals = profileType !== 'GROUP' && !action
  // A list of type BOTH passes for either total, while an EXPENSE list yields an empty text for
  // income.
  const getTotalText = (type: 'EXPENSE' | 'INCOME', text: string) =>
    hasTotals && [type, 'BOTH'].includes(transactionType) ? text : ''
  return [
    t(transactionTitle),
    t(readChatPeriod(period).label),
    getTotalText('EXPENSE', `${t('chat.totalExpense')} ${formatAmount(list?.totalExpense ?? 0)}`),
    getTotalText('INCOME', `${t('chat.totalIncome')} ${formatAmount(list?.totalIncome ?? 0)}`),
    ...rows.slice(0, SHOWN_ROWS).map((row) => describeTransaction(row, listener)),
    rows.length ? '' : t('chat.noTransaction'),
  ]
}
