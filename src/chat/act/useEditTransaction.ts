import { updateThreadOfTransaction } from '@/chat/reply/announceTransaction'
import { createReply, SYSTEM_REPLY } from '@/chat/reply/systemReply'
import { createEditReply } from '@/chat/reply/transactionReplies'
import { loadMissedReplies } from '@/chat/sync/loadMissedReplies'
import { resetToEvenSplit } from '@/core/money/splitBill'
import { useRole } from '@/core/session/useRole'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getGroupMembers, getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import type { ChatMessage } from '@/core/types/chat'
import type { JarShare, Transaction } from '@/core/types/transaction'
import { getRecordedSplit, getSelectedShares } from '@/data/transaction/splitMembers'
import { useMutationGetTransactionDetailAPI } from '@/data/transaction/useMutationGetTransactionDetailAPI'
import { useTransactionsAPI } from '@/data/transaction/useTransactionsAPI'
import { useUpdateTransactionAPI } from '@/data/transaction/useUpdateTransactionAPI'
import { getCategoryOrDefault, type PaymentType } from './choosePaymentType'
import { useRequestIncomeSplit } from './useRequestIncomeSplit'

/** A change that the user makes on a transaction's card. For `tags`, the value contains the names of all tags. */
export type CardChange =
  | { updateType: 'category' | 'description'; value: string }
  | { updateType: 'tags'; value: readonly string[] }
  | { updateType: 'budgets'; value: readonly JarShare[] }

type Edit = CardChange & {
  /** The transaction as the card shows it. */
  currentTransaction: Transaction
  /** The id of the card's thread. */
  chatHistoryId: string
}

interface AmountChange {
  transaction: Transaction
  amount: number
  currency: string
  /** The id of the thread that contains the correction. */
  chatHistoryId: string
}

/** Resolves to `undefined` if a request fails. The error needs no handling, because the user has already seen it. */
const ignoreFailure = <Answer>(request: Promise<Answer>) => request.catch(() => undefined)

/**
 * Returns functions that edit a transaction from the chat. Each resolves to a reply with the changed transaction's
 * card, or to an empty list if the edit fails.
 */
export function useEditTransaction() {
  const dispatch = useAppDispatch()
  const { isPaidRole } = useRole()
  const user = useAppSelector(getUserInfo)
  const members = useAppSelector(getGroupMembers)
  const accountProfileId = String(useAppSelector(getSelectedAccountProfileId))
  const { updateTransactionRealm } = useTransactionsAPI()
  const { mutateAsync: update } = useUpdateTransactionAPI(true)
  const { mutateAsync: requestDetail } = useMutationGetTransactionDetailAPI()
  const splitIncome = useRequestIncomeSplit()

  async function changeTypeOnServer(id: string, type: PaymentType, chatHistoryId: string) {
    const { transactionDetail } = await requestDetail(id)
    const budgets = await splitIncome(transactionDetail?.amount ?? 0, type)
    const { updateTransaction } = await update({
      id,
      chatHistoryId,
      transaction: {
        type,
        category: getCategoryOrDefault(type),
        budgets,
        isGroup: false,
        accountProfileId,
      },
    })
    loadMissedReplies(chatHistoryId)
    return updateTransaction && { ...updateTransaction, budgets }
  }

  async function changeOnServer({ updateType, value, currentTransaction, chatHistoryId }: Edit) {
    // Each category belongs to either income or expenses, so send the transaction's type with the category.
    const { type } = currentTransaction
    const changes = updateType === 'category' ? { type, category: value } : { [updateType]: value }
    const { updateTransaction } = await update({
      id: currentTransaction._id,
      chatHistoryId,
      read: currentTransaction,
      transaction: changes,
    })
    loadMissedReplies(chatHistoryId)
    const changed = { ...currentTransaction, [updateType]: value, isChangedType: true }
    return { ...changed, ...updateTransaction }
  }

  /** Edits a transaction in a local ledger. The cards of local ledgers can change only the category and the tags. */
  async function changeOnDevice({ updateType, value, currentTransaction: read }: Edit) {
    if (updateType !== 'category' && updateType !== 'tags') return undefined
    const changes = updateType === 'tags' ? { tags: value } : { category: value }
    return updateTransactionRealm({
      id: read._id,
      read,
      changes,
      editTransactionType: updateType,
    })
  }

  /**
   * Changes the amount of a transaction, and divides it again. A bill is divided between members, and an income
   * between jars (budgets).
   */
  async function changeAmountOnServer(change: AmountChange) {
    const { transaction: read, amount, currency, chatHistoryId } = change
    const { type } = read
    const isBill = type === 'GROUP_EXPENSE'
    const split = isBill ? getRecordedSplit(members, user?._id ?? '', read.splitFor ?? []) : []
    const { updateTransaction } = await update({
      id: read._id,
      chatHistoryId,
      read,
      transaction: {
        amount,
        currency,
        budgets: await splitIncome(amount, type),
        splitFor: getSelectedShares(resetToEvenSplit(split, amount)),
        isGroup: isBill || type === 'SEND_MONEY',
        accountProfileId,
      },
    })
    loadMissedReplies(chatHistoryId)
    return updateTransaction && { ...read, ...updateTransaction }
  }

  return {
    async changeAmount(change: AmountChange): Promise<ChatMessage[]> {
      const { transaction: read, amount, currency } = change
      const changed = await (isPaidRole
        ? ignoreFailure(changeAmountOnServer(change))
        : updateTransactionRealm({
            id: read._id,
            read,
            changes: { amount, currency },
            editTransactionType: 'info',
          }))
      if (!changed) return []
      dispatch(onChangeTransaction(true))
      if (!isPaidRole) updateThreadOfTransaction(changed)
      return [createEditReply('amount', read, changed, user)]
    },

    async changeTransactionType(
      id: string,
      type: PaymentType,
      chatHistoryId: string,
    ): Promise<ChatMessage[]> {
      const changes = { type, category: getCategoryOrDefault(type) }
      const changed = await (isPaidRole
        ? ignoreFailure(changeTypeOnServer(id, type, chatHistoryId))
        : updateTransactionRealm({ id, changes }))
      if (!changed) return []
      dispatch(onChangeTransaction(true))
      const text =
        type === 'INCOME' ? 'messagesReply.updatedIncomeType' : 'messagesReply.updatedExpenseType'
      // `isChangedType` hides the card's button for changing the type.
      const payload = { newValue: [{ ...changed, isChangedType: true }], oldValue: [] }
      return [{ ...createReply(SYSTEM_REPLY.EDIT_TRANSACTION, payload), text }]
    },

    async updateTransaction(edit: Edit): Promise<ChatMessage[]> {
      const changed = await (isPaidRole
        ? ignoreFailure(changeOnServer(edit))
        : changeOnDevice(edit))
      if (!changed) return []
      dispatch(onChangeTransaction(true))
      return [createEditReply(edit.updateType, edit.currentTransaction, changed, user)]
    },
  }
}
