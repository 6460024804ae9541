import { personOf } from '../accounts/account.ts'
import { toUnits } from '../base/money.ts'
import { isActive, memberOf, profiles } from '../profiles/profile.ts'
import { type Edit, type EditDetail, edits } from './editHistory.ts'
import {
  isGroupType,
  isNoLongerInvolved,
  type MemberShare,
  shareOf,
  type Transaction,
} from './transaction.ts'

function toMember({ memberId, amount }: MemberShare) {
  const { name, picture } = personOf(memberId)
  return { memberId, memberAvatar: picture, amount: toUnits(amount), userProfileName: name }
}

const toJarShares = (shares: Transaction['budgets']) =>
  shares.map(({ type, amount }) => ({ type, amount: toUnits(amount) }))

/** Whether somebody who changed the transaction takes no part in its profile any more. */
function isDeactivated(transaction: Transaction, userId: string): boolean {
  const profile = profiles.get(transaction.accountProfileId)
  const member = profile && memberOf(profile, userId)
  return !member || !isActive(member)
}

/** A transaction as one reader sees it. */
export function toTransaction(transaction: Transaction, readerId: string) {
  const { _id, userId, type, amount, recipientId, lastEdit } = transaction
  return {
    _id,
    userId,
    accountProfileId: transaction.accountProfileId,
    type,
    category: transaction.category,
    amount: toUnits(amount),
    currency: transaction.currency,
    description: transaction.description,
    date: new Date(transaction.date),
    createdAt: new Date(transaction.createdAt),
    tags: transaction.tags,
    budgets: toJarShares(transaction.budgets),
    isGroup: isGroupType(transaction),
    isDeleted: transaction.isDeleted,
    isNoLongerInvolvedUser: isNoLongerInvolved(transaction, readerId),
    splitFor: transaction.splitFor.map(toMember),
    paidBy:
      type === 'GROUP_EXPENSE'
        ? toMember({ memberId: userId, amount: shareOf(transaction, userId) })
        : null,
    sendBy: type === 'SEND_MONEY' ? toMember({ memberId: userId, amount }) : null,
    recipient: recipientId ? toMember({ memberId: recipientId, amount }) : null,
    transactionEdit: {
      type: lastEdit.type as string,
      userId: lastEdit.userId,
      userProfileName: personOf(lastEdit.userId).name,
      isUserDeactivated: isDeactivated(transaction, lastEdit.userId),
      createdAt: new Date(lastEdit.createdAt),
    },
  }
}

const inUnits = <Values extends { amount: number }>(values: Values) => ({
  ...values,
  amount: toUnits(values.amount),
})

function toDetail({ info, jarBudgeting, recipient, splitFor, ...others }: EditDetail) {
  return {
    ...others,
    info: info && { before: inUnits(info.before), after: inUnits(info.after) },
    jarBudgeting: jarBudgeting?.map(({ type, before, after }) => ({
      type,
      before: inUnits(before),
      after: inUnits(after),
    })),
    recipient: recipient && {
      before: toMember(recipient.before),
      after: toMember(recipient.after),
    },
    splitFor: splitFor && {
      before: splitFor.before.map(toMember),
      after: splitFor.after.map(toMember),
    },
  }
}

const toEdit = ({ transactionId, userId, type, createdAt, detail }: Edit) => ({
  transactionId,
  userId,
  userProfileName: personOf(userId).name,
  type,
  createdAt,
  editDetail: detail && toDetail(detail),
})

/** The transaction with everything that was ever done to it, newest first. */
export const toTransactionDetail = (transaction: Transaction, readerId: string) => ({
  ...toTransaction(transaction, readerId),
  editHistory: edits.find({ transactionId: transaction._id }).reverse().map(toEdit),
})
