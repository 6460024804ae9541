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

/** "Coffee, Necessities, 3.20 $" */
function describe(transaction: Transaction, { userId, profileType, ...say }: Listener): string {
  const { description, currency } = transaction
  const part = profileType === 'GROUP' ? groupPart(transaction, userId) : undefined
  const others = part?.others.map((member) => member?.userProfileName).join(', ')
  const kind = part
    ? others && `${say.t(part.caption)} ${others}`
    : say.tText(category(transaction.category).category)
  const amount = say.write(part?.amount ?? transaction.amount, currency)
  return [description, kind, amount].filter(Boolean).join(', ')
}

type Told = ReturnType<typeof tellOf>

/** What is other than before, as far as the transaction itself does not tell. */
function describeParts(change: Required<Change>, told: Told, { t, tText, write }: Listener) {
  const { currency, budgets } = change.after
  const amounts = [change.before, change.after].map((one) => write(one.amount, one.currency))
  const tags = changedTags(change).flatMap(({ name, state }) => (state === 'removed' ? [] : name))
  const jars = told.hasNewJars && isJarSplitChanged(change) ? (budgets ?? []) : []
  const shares = told.hasNewShares ? changedShares(change) : []
  return [
    isAmountChanged(change) ? `${t('transactionCRUD.amount')}: ${amounts.join(' → ')}` : '',
    tags.length ? `${t('messagesReply.yourTags')}: ${tags.join(', ')}` : '',
    ...jars.map((jar) => `${tText(category(jar.type).category)} ${write(jar.amount, currency)}`),
    ...shares
      .filter(({ state }) => state !== 'removed')
      .map(
        ({ member }) => `${member.userProfileName ?? ''} ${write(member.amount ?? 0, currency)}`,
      ),
  ]
}

/** What has become of a transaction. */
export const sayChange: Say<'transaction' | 'moneySent'> = ({ payload, senderInfo }, listener) => {
  const [after, before] = [payload?.newValue?.[0], payload?.oldValue?.[0]]
  const isOther = senderInfo?.senderId !== listener.userId
  const { profileType, t } = listener
  const told = tellOf({ before, after }, { ...payload, profileType, isOther })
  const name = isOther ? senderInfo?.senderProfileName : ''
  return [
    told.headline && `${name ?? ''} ${t(told.headline)}`,
    ...(before && after ? describeParts({ before, after }, told, listener) : []),
    after && describe(after, listener),
  ]
}

/** What the card asks about; with whom it is shared is asked above the card. */
export const sayBill: Say<'splitBill' | 'selectRecipient'> = ({ payload }, { write }) => {
  const { amount, currency } = payload?.transactionParams ?? {}
  return [write(Number(amount) || 0, currency)]
}

export const sayTransfer: Say<'selectRecipient'> = (message, listener) => [
  listener.t('messagesReply.addSendMoneyAmountSuccess'),
  ...sayBill(message, listener),
]

/** So many rows are seen of a list at first. */
const SHOWN_ROWS = 3

export const sayList: Say<'transactionList'> = ({ payload, action }, listener) => {
  if (!payload) return []
  const { t, write, profileType } = listener
  const { transactionTitle, transactionType, transactionGroups: list, period } = payload
  const rows = list?.transactions ?? []
  const hasTotals = profileType !== 'GROUP' && !action
  const totalOf = (type: 'EXPENSE' | 'INCOME', text: string) =>
    hasTotals && [type, 'BOTH'].includes(transactionType) ? text : ''
  return [
    t(transactionTitle),
    t(readChatPeriod(period).label),
    totalOf('EXPENSE', `${t('chat.totalExpense')} ${write(list?.totalExpense ?? 0)}`),
    totalOf('INCOME', `${t('chat.totalIncome')} ${write(list?.totalIncome ?? 0)}`),
    ...rows.slice(0, SHOWN_ROWS).map((row) => describe(row, listener)),
    rows.length ? '' : t('chat.noTransaction'),
  ]
}
