import { useState } from 'react'
import { bringAnswer } from '@/chat/sync/bringAnswer'
import { useRole } from '@/core/session/useRole'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import { isPaymentOpen, isPaymentRecorded } from '@/core/store/selectors/outbox'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import type { ChatMember } from '@/core/types/chatPayloads'
import { useUpdateChatTransactionMembers } from '@/data/chat/useChatAPI'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import type { TransactionInput } from '@/data/transaction/serverTransaction'
import { useCreateTransactionAPI } from '@/data/transaction/useCreateTransactionAPI'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { changeDraft, draftOf, useDraft } from './paymentDrafts'

type PaymentCard = CardProps<'SELECT_MEMBERS_SPLIT_BILL'> | CardProps<'SELECT_RECIPIENT_SEND_MONEY'>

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
  const draft = useDraft(message._id)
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
    draft: {
      hasFailed: isOpen && !draft.isPaid,
      ...draft,
      ...(isRecorded && { isPaid: true, hasFailed: false }),
    },
    changeDraft: (changes: Parameters<typeof changeDraft>[1]) => changeDraft(message._id, changes),

    /** Whoever has left the group is told so, and changes nothing there. */
    refuseFormerMember() {
      if (isUserNotInProfile) thread.setMessages(getDeactivatedMessage())
      return isUserNotInProfile
    },

    /** Answers whether it was recorded. After a failure, of which the user has been told, it can be tried again. */
    async pay(given: Payment, members: ChatMember[]) {
      if (draftOf(message._id).isPaid) return false
      changeDraft(message._id, { isPaid: true, hasFailed: false })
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
            tags: [],
            budgets: [],
            isGroup: true,
            accountProfileId: selectedProfileId(),
          },
        })
      } catch {
        changeDraft(message._id, { isPaid: false, hasFailed: true })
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
