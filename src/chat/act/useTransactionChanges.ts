import { refreshRecordedThread } from '@/chat/reply/noteTransaction'
import { SYSTEM_REPLY, toMessage } from '@/chat/reply/systemReply'
import { editReply } from '@/chat/reply/transactionNotes'
import { bringAnswer } from '@/chat/sync/bringAnswer'
import { splitAgain } from '@/core/money/splitBill'
import { useRole } from '@/core/session/useRole'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getGroupMembers, getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import type { ChatMessage } from '@/core/types/chat'
import type { JarShare, Transaction } from '@/core/types/transaction'
import { readSplit, toShares } from '@/data/transaction/splitMembers'
import { useMutationGetTransactionDetailAPI } from '@/data/transaction/useMutationGetTransactionDetailAPI'
import { useTransactionsAPI } from '@/data/transaction/useTransactionsAPI'
import { useUpdateTransactionAPI } from '@/data/transaction/useUpdateTransactionAPI'
import { chooseCategory, type PaymentType } from './paymentType'
import { useIncomeSplit } from './useIncomeSplit'

/** What is changed on a card. Tags go by their names. */
export type CardChange =
  | { updateType: 'category' | 'description'; value: string }
  | { updateType: 'tags'; value: readonly string[] }
  | { updateType: 'budgets'; value: readonly JarShare[] }

type Edit = CardChange & {
  /** As the card shows it. */
  currentTransaction: Transaction
  /** The first message of the card's thread. */
  chatHistoryId: string
}

interface AmountChange {
  /** As it is now. */
  transaction: Transaction
  amount: number
  currency: string
  /** The first message of the thread in which the user corrects the amount. */
  chatHistoryId: string
}

/** A request has told of its failure itself. */
const orNothing = <Answer>(request: Promise<Answer>) => request.catch(() => undefined)

/**
 * What the cards of the chat change in a transaction. The answer is a new card, or nothing after a
 * failure, of which the user has been told.
 */
export function useTransactionChanges() {
  const dispatch = useAppDispatch()
  const { isPaidRole } = useRole()
  const user = useAppSelector(getUserInfo)
  const members = useAppSelector(getGroupMembers)
  const accountProfileId = String(useAppSelector(getSelectedAccountProfileId))
  const { updateTransactionRealm } = useTransactionsAPI()
  const { mutateAsync: update } = useUpdateTransactionAPI(true)
  const { mutateAsync: readDetail } = useMutationGetTransactionDetailAPI()
  const splitIncome = useIncomeSplit()

  async function changeTypeOnServer(id: string, type: PaymentType, chatHistoryId: string) {
    const { transactionDetail } = await readDetail(id)
    const budgets = await splitIncome(transactionDetail?.amount ?? 0, type)
    const { updateTransaction } = await update({
      id,
      chatHistoryId,
      transaction: {
        type,
        category: chooseCategory(type),
        budgets,
        isGroup: false,
        accountProfileId,
      },
    })
    bringAnswer(chatHistoryId)
    return updateTransaction && { ...updateTransaction, budgets }
  }

  async function changeOnServer({ updateType, value, currentTransaction, chatHistoryId }: Edit) {
    // The categories were those of its type.
    const { type } = currentTransaction
    const wanted = updateType === 'category' ? { type, category: value } : { [updateType]: value }
    const { updateTransaction } = await update({
      id: currentTransaction._id,
      chatHistoryId,
      read: currentTransaction,
      transaction: wanted,
    })
    bringAnswer(chatHistoryId)
    const changed = { ...currentTransaction, [updateType]: value, isChangedType: true }
    return { ...changed, ...updateTransaction }
  }

  /** A ledger on the device has no jars, and its cards offer no note. */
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

  /** Splits the new amount as the form does: a bill evenly between its members, an income over the jars. */
  async function changeAmountOnServer(change: AmountChange) {
    const { transaction: read, amount, currency, chatHistoryId } = change
    const { type } = read
    const isBill = type === 'GROUP_EXPENSE'
    const split = isBill ? readSplit(members, user?._id ?? '', read.splitFor ?? []) : []
    const { updateTransaction } = await update({
      id: read._id,
      chatHistoryId,
      read,
      transaction: {
        amount,
        currency,
        budgets: await splitIncome(amount, type),
        splitFor: toShares(splitAgain(split, amount)),
        isGroup: isBill || type === 'SEND_MONEY',
        accountProfileId,
      },
    })
    bringAnswer(chatHistoryId)
    return updateTransaction && { ...read, ...updateTransaction }
  }

  return {
    async changeAmount(change: AmountChange): Promise<ChatMessage[]> {
      const { transaction: read, amount, currency } = change
      const changed = await (isPaidRole
        ? orNothing(changeAmountOnServer(change))
        : updateTransactionRealm({
            id: read._id,
            read,
            changes: { amount, currency },
            editTransactionType: 'info',
          }))
      if (!changed) return []
      dispatch(onChangeTransaction(true))
      if (!isPaidRole) refreshRecordedThread(changed)
      return [editReply('amount', read, changed, user)]
    },

    async changeTransactionType(
      id: string,
      type: PaymentType,
      chatHistoryId: string,
    ): Promise<ChatMessage[]> {
      const changes = { type, category: chooseCategory(type) }
      const changed = await (isPaidRole
        ? orNothing(changeTypeOnServer(id, type, chatHistoryId))
        : updateTransactionRealm({ id, changes }))
      if (!changed) return []
      dispatch(onChangeTransaction(true))
      const text =
        type === 'INCOME' ? 'messagesReply.updatedIncomeType' : 'messagesReply.updatedExpenseType'
      // The card then offers no further change of the type.
      const payload = { newValue: [{ ...changed, isChangedType: true }], oldValue: [] }
      return [{ ...toMessage(SYSTEM_REPLY.EDIT_TRANSACTION, payload), text }]
    },

    async updateTransaction(edit: Edit): Promise<ChatMessage[]> {
      const changed = await (isPaidRole ? orNothing(changeOnServer(edit)) : changeOnDevice(edit))
      if (!changed) return []
      dispatch(onChangeTransaction(true))
      return [editReply(edit.updateType, edit.currentTransaction, changed, user)]
    },
  }
}
