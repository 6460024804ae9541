import { useState } from 'react'
import { loadMissedReplies } from '@/chat/sync/loadMissedReplies'
import { useRole } from '@/core/session/useRole'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import {
  getCardChoice,
  isPaymentRecorded,
  isPaymentUnanswered,
} from '@/core/store/selectors/outbox'
import { getUserInfo } from '@/core/store/selectors/user'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { type CardChoice, saveCardChoice } from '@/core/store/slices/outbox'
import type { ChatMember } from '@/core/types/chatPayloads'
import { useUpdateChatTransactionMembers } from '@/data/chat/useChatAPI'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import type { TransactionInput } from '@/data/transaction/serverTransaction'
import { useCreateTransactionAPI } from '@/data/transaction/useCreateTransactionAPI'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { getPaymentProgress, setPaymentProgress, usePaymentProgress } from './paymentProgress'

type PaymentCardProps = CardProps<'splitBill'> | CardProps<'selectRecipient'>

type PaymentDetails = Pick<
  TransactionInput,
  'type' | 'category' | 'description' | 'splitFor' | 'recipient'
>

const toStoredMember = ({
  userId,
  emailAddress,
  inviterId,
  state,
  role,
  ...member
}: ChatMember) => ({
  userId,
  emailAddress,
  inviterId,
  state,
  role,
  userProfileName: member.userProfileName,
  userProfileAvatar: member.userProfileAvatar,
  isSelected: member.isSelected,
  amount: Number(member.amount) || 0,
})

/**
 * Returns the state and the actions of a card that records a payment in a group. Prevents recording
 * the payment twice.
 */
export function usePaymentCard({ message, thread }: PaymentCardProps) {
  const dispatch = useAppDispatch()
  const { isUserNotInProfile } = useRole()
  const { getDeactivatedMessage } = useDeactivatedProfile()
  const mainCurrency = useAppSelector(getDefaultCurrency)?.code ?? ''
  const { mutateAsync: createTransaction } = useCreateTransactionAPI(true)
  const { mutate: storeMembers } = useUpdateChatTransactionMembers()
  const userId = useAppSelector(getUserInfo)?._id
  const choice = useAppSelector((state) => getCardChoice(state, message._id))
  const progress = usePaymentProgress(message._id)
  // True if the app was closed before the server answered.
  const isUnanswered = useAppSelector((state) => isPaymentUnanswered(state, message._id))
  // A later message in the thread may have confirmed the payment.
  const isRecorded = useAppSelector((state) => isPaymentRecorded(state, message._id))
  const payment = message.payload?.transactionParams
  // Keep the currency of the payment, even if the profile's main currency changes.
  const [currency] = useState(payment?.currency ?? mainCurrency)
  const amount = Number(payment?.amount) || 0

  return {
    amount,
    currency,
    choice,
    isPaid: isRecorded || progress.isPaid === true,
    hasFailed: !isRecorded && (progress.hasFailed ?? (isUnanswered && !progress.isPaid)),

    /** Stores the user's input on the device, so that it is still there after a restart. */
    saveChoice: (changes: Omit<CardChoice, '_id' | 'userId'>) =>
      dispatch(saveCardChoice({ ...changes, _id: message._id, userId })),

    /** Hides the option to retry a failed payment. */
    dismissFailure: () => setPaymentProgress(message._id, { ...progress, hasFailed: false }),

    /** If the user has left the group, shows a message about it and returns true. */
    refuseFormerMember() {
      if (isUserNotInProfile) thread.setMessages(getDeactivatedMessage())
      return isUserNotInProfile
    },

    /**
     * Records the payment, and returns whether this succeeded. After a failure, the user sees an
     * error and can try again.
     */
    async pay(details: PaymentDetails, members: ChatMember[]) {
      if (getPaymentProgress(message._id).isPaid) return false
      setPaymentProgress(message._id, { isPaid: true, hasFailed: false })
      thread.setTyping(true)
      try {
        await createTransaction({
          paymentId: message._id,
          isOnCard: true,
          chatHistoryId: thread.chatHistoryId,
          transaction: {
            ...details,
            amount,
            currency,
            date: payment?.date,
            tags: [],
            budgets: [],
            isGroup: true,
            accountProfileId: getSelectedProfileId(),
          },
        })
      } catch {
        setPaymentProgress(message._id, { isPaid: false, hasFailed: true })
        thread.setTyping(false)
        return false
      }
      dispatch(onChangeTransaction(true))
      if (thread.chatHistoryId) loadMissedReplies(thread.chatHistoryId)
      storeMembers({
        id: message._id,
        isChatReply: true,
        transactionMembers: members.map(toStoredMember),
      })
      return true
    },
  }
}
