/*
 * Turns the payloads of payment cards into arrays of short phrases. One helper renders a single
 * transaction and serves both the change card and the list, while another adds the edited parts
 * when an old and a new version exist. The builders keep no state of their own: user id, profile
 * type, translation and formatting come in through the context argument. Parts that do not apply
 * stay in the returned arrays as empty or undefined entries, so the positions of the other parts
 * do not depend on them.
 */
import type { Transaction } from '@/core/types/transaction'
import { category } from '@/core/utils/category'
import { convertChatPeriod } from '@/feature/Chat/card/convertChatPeriod'
import {
  getChangedShares,
  getChangedTags,
  getChangeSummary,
  isAmountChanged,
  isJarSplitChanged,
  type TransactionChange,
} from '@/feature/Chat/card/TransactionCRUDMemo/transactionChange'
import { getGroupTransactionSummary } from '@/feature/shared/TransactionCard/getGroupTransactionSummary'
import type { SpokenTextBuilder, SpokenTextContext } from './SpokenTexts'

/** Describes a transaction, such as "Coffee, Necessities, 3.20 $". */
function describeTransaction(
  transaction: Transaction,
  { userId, profileType, ...formatters }: SpokenTextContext,
): string {
  const { description, currency } = transaction
  const summary =
    profileType === 'GROUP' ? getGroupTransactionSummary(transaction, userId) : undefined
  const otherMembers = summary?.others.map((member) => member?.userProfileName).join(', ')
  // In a group, the caption is followed by the names of the other members. Without other members
  // the joined names are an empty string, so `kind` is empty too and the filter below drops it.
  // Outside a group, the category takes this place.
  const kind = summary
    ? otherMembers && `${formatters.t(summary.caption)} ${otherMembers}`
    : formatters.tText(category(transaction.category).category)
  // `??` rather than `||` keeps a group amount of 0 instead of falling back to the full amount.
  const amount = formatters.formatAmount(summary?.amount ?? transaction.amount, currency)
  return [description, kind, amount].filter(Boolean).join(', ')
}

type ChangeSummary = ReturnType<typeof getChangeSummary>

/** Describes how a transaction was edited, such as "Amount: 3 $ → 4 $". */
function describeChanges(
  change: Required<TransactionChange>,
  summary: ChangeSummary,
  { t, tText, formatAmount }: SpokenTextContext,
) {
  const { currency, budgets } = change.after
  // Each version is formatted with its own currency, because an edit can change the currency along
  // with the amount.
  const amounts = [change.before, change.after].map((version) =>
    formatAmount(version.amount, version.currency),
  )
  // Removed tags map to an empty array, which `flatMap` drops, so the text names just the tags
  // that the transaction still has.
  const tags = getChangedTags(change).flatMap(({ name, state }) =>
    state === 'removed' ? [] : name,
  )
  // If the split has changed, all jars of the new version are listed, not just those that differ.
  const jars = summary.hasNewJars && isJarSplitChanged(change) ? (budgets ?? []) : []
  const shares = summary.hasNewShares ? getChangedShares(change) : []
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

/** Describes a new, edited or deleted transaction. */
export const describeTransactionChange: SpokenTextBuilder<'transaction' | 'moneySent'> = (
  { payload, senderInfo },
  context,
) => {
  // Just the first entry of each array is described. Without a new version, the result is the
  // headline alone; without an old one, the list of changes is skipped.
  const [after, before] = [payload?.newValue?.[0], payload?.oldValue?.[0]]
  const isOtherMember = senderInfo?.senderId !== context.userId
  const { profileType, t } = context
  const summary = getChangeSummary({ before, after }, { ...payload, profileType, isOtherMember })
  const name = isOtherMember ? senderInfo?.senderProfileName : ''
  return [
    summary.headline && `${name ?? ''} ${t(summary.headline)}`,
    ...(before && after ? describeChanges({ before, after }, summary, context) : []),
    after && describeTransaction(after, context),
  ]
}

/** Returns only the amount. The text above the card already asks who shares the bill. */
export const describePaymentAmount: SpokenTextBuilder<'splitBill' | 'selectRecipient'> = (
  { payload },
  { formatAmount },
) => {
  // `Number(undefined)` is NaN, so a missing or unreadable amount is spoken as 0.
  const { amount, currency } = payload?.transactionParams ?? {}
  return [formatAmount(Number(amount) || 0, currency)]
}

export const describeSelectRecipient: SpokenTextBuilder<'selectRecipient'> = (message, context) => [
  context.t('messagesReply.addSendMoneyAmountSuccess'),
  ...describePaymentAmount(message, context),
]

/** The number of rows that a list shows at first. */
const SHOWN_ROWS = 3

export const describeTransactionList: SpokenTextBuilder<'transactionList'> = (
  { payload, action },
  context,
) => {
  if (!payload) return []
  const { t, formatAmount, profileType } = context
  const { transactionTitle, transactionType, transactionGroups: list, period } = payload
  const rows = list?.transactions ?? []
  const hasTotals = profileType !== 'GROUP' && !action
  // For the type "BOTH" the two totals are returned. For "EXPENSE" the income text becomes an
  // empty string, and the other way round.
  const getTotalText = (type: 'EXPENSE' | 'INCOME', text: string) =>
    hasTotals && [type, 'BOTH'].includes(transactionType) ? text : ''
  return [
    t(transactionTitle),
    t(convertChatPeriod(period).label),
    getTotalText('EXPENSE', `${t('chat.totalExpense')} ${formatAmount(list?.totalExpense ?? 0)}`),
    getTotalText('INCOME', `${t('chat.totalIncome')} ${formatAmount(list?.totalIncome ?? 0)}`),
    ...rows.slice(0, SHOWN_ROWS).map((row) => describeTransaction(row, context)),
    rows.length ? '' : t('chat.noTransaction'),
  ]
}
