import { useState } from 'react'
import { bringAnswer } from '@/chat/sync/bringAnswer'
import { useRole } from '@/core/session/useRole'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import { getChoice, isPaymentOpen, isPaymentRecorded } from '@/core/store/selectors/outbox'
import { getUserInfo } from '@/core/store/selectors/user'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { type CardChoice, noteChoice } from '@/core/store/slices/outbox'
import type { ChatMember } from '@/core/types/chatPayloads'
import { useUpdateChatTransactionMembers } from '@/data/chat/useChatAPI'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import type { TransactionInput } from '@/data/transaction/serverTransaction'
import { useCreateTransactionAPI } from '@/data/transaction/useCreateTransactionAPI'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { noteProgress, progressOf, useProgress } from './paymentProgress'

type PaymentCard = CardProps<'splitBill'> | CardProps<'selectRecipient'>

type Payment = Pick<
  TransactionInput,
  'type' | 'category' | 'description' | 'splitFor' | 'recipient'
>

const toKept = ({ userId, emailAddress, inviterId, state, role, ...member }: ChatMember) => ({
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

/** Records what a card of a group has asked about, once. */
export function usePayment({ message, thread }: PaymentCard) {
  const dispatch = useAppDispatch()
  const { isUserNotInProfile } = useRole()
  const { getDeactivatedMessage } = useDeactivatedProfile()
  const mainCurrency = useAppSelector(getDefaultCurrency)?.code ?? ''
  const { mutateAsync: createTransaction } = useCreateTransactionAPI(true)
  const { mutate: keepMembers } = useUpdateChatTransactionMembers()
  const userId = useAppSelector(getUserInfo)?._id
  const choice = useAppSelector((state) => getChoice(state, message._id))
  const progress = useProgress(message._id)
  // The app may have ended before there was an answer.
  const isOpen = useAppSelector((state) => isPaymentOpen(state, message._id))
  // It may also have come to the card that tells of it.
  const isRecorded = useAppSelector((state) => isPaymentRecorded(state, message._id))
  const payment = message.payload?.transactionParams
  // Another main currency does not change what somebody has paid.
  const [currency] = useState(payment?.currency ?? mainCurrency)
  const amount = Number(payment?.amount) || 0

  return {
    amount,
    currency,
    choice,
    isPaid: isRecorded || progress.isPaid === true,
    hasFailed: !isRecorded && (progress.hasFailed ?? (isOpen && !progress.isPaid)),

    /** The device keeps it, as long as the card may still be answered. */
    choose: (changes: Omit<CardChoice, '_id' | 'userId'>) =>
      dispatch(noteChoice({ ...changes, _id: message._id, userId })),

    /** The card asks no longer, whatever has failed. */
    endPayment: () => noteProgress(message._id, { ...progress, hasFailed: false }),

    /** Whoever has left the group is told so, and changes nothing there. */
    refuseFormerMember() {
      if (isUserNotInProfile) thread.setMessages(getDeactivatedMessage())
      return isUserNotInProfile
    },

    /** Answers whether it was recorded. After a failure, of which the user has been told, it can be tried again. */
    async pay(given: Payment, members: ChatMember[]) {
      if (progressOf(message._id).isPaid) return false
      noteProgress(message._id, { isPaid: true, hasFailed: false })
      thread.setTyping(true)
      try {
        await createTransaction({
          paymentId: message._id,
          isOnCard: true,
          chatHistoryId: thread.chatHistoryId,
          transaction: {
            ...given,
            amount,
            currency,
            date: payment?.date,
            tags: [],
            budgets: [],
            isGroup: true,
            accountProfileId: selectedProfileId(),
          },
        })
      } catch {
        noteProgress(message._id, { isPaid: false, hasFailed: true })
        thread.setTyping(false)
        return false
      }
      dispatch(onChangeTransaction(true))
      if (thread.chatHistoryId) bringAnswer(thread.chatHistoryId)
      keepMembers({
        id: message._id,
        isChatReply: true,
        transactionMembers: members.map(toKept),
      })
      return true
    },
  }
}
