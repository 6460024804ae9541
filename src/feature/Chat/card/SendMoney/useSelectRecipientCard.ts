import { endConversation } from '@/chat/act/endConversation'
import { commonParams } from '@/chat/reply/messageResponse'
import { useAppSelector } from '@/core/store/hooks'
import { getGroupMembers } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { useTranslate } from '@/core/translation/useTranslate'
import type { SharedMember } from '@/core/types/accountProfile'
import { useNamesakes } from '@/core/utils/useNamesakes'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { usePaymentCard } from '@/feature/Chat/card/Payment/usePaymentCard'
import { useComposerLock } from '@/feature/Chat/card/useComposerLock'
import { useHandleChatToolBar } from '@/feature/Chat/useHandleChatToolBar'

const getId = ({ userId }: SharedMember) => String(userId ?? '')

/**
 * Lets the user select who received money, and records the payment. The composer is locked until
 * the user confirms or cancels.
 */
export function useSelectRecipientCard(card: CardProps<'selectRecipient'>) {
  const { message, thread } = card
  const { chatHistoryId = '', isOldMessage } = thread
  const { t } = useTranslate()
  const ownId = useAppSelector(getUserInfo)?._id ?? ''
  const groupMembers = useAppSelector(getGroupMembers)
  const { addEmailsToNamesakes } = useNamesakes()
  const { amount, currency, choice, saveChoice, isPaid, hasFailed, ...payment } =
    usePaymentCard(card)
  const members = message.payload?.transactionMembers ?? []
  // If the user's message names a member, that member is selected initially.
  const namedMember = members.find(({ isSelected }) => isSelected)
  const { recipientId = namedMember ? getId(namedMember) : '' } = choice
  // Selecting a recipient sends a message below the card. The card is then no longer the newest
  // message, but the user must be able to retry a failed payment.
  const canChoose = !isPaid && (!isOldMessage || hasFailed)
  // A failed payment may have been recorded anyway, so it cannot be cancelled.
  const isWaiting = !isOldMessage && !hasFailed

  const candidates = members.filter((member) => getId(member) && getId(member) !== ownId)
  const isRecipient = (member: SharedMember) => getId(member) === recipientId

  function endStep() {
    payment.dismissFailure()
    endConversation(chatHistoryId)
  }

  const { onStartTimer } = useHandleChatToolBar({
    inactiveTimerEnable: isWaiting,
    onCancel() {
      thread.setMessages([{ ...commonParams(), text: t('messagesReply.cancelSendMoneyPassive') }])
      endStep()
    },
  })
  useComposerLock(isWaiting)

  return {
    amount,
    currency,
    candidates,
    canChoose,
    canConfirm: canChoose && recipientId !== '',
    canCancel: isWaiting,

    isChosen: isRecipient,

    choose(member: SharedMember) {
      if (isWaiting) onStartTimer()
      saveChoice({ recipientId: getId(member) })
    },

    async confirm() {
      if (payment.refuseFormerMember()) return endStep()
      // The group's members may still be loading. The card has its own list of them.
      const recipient = groupMembers.find(isRecipient) ?? candidates.find(isRecipient)
      if (!recipient) return
      const name = addEmailsToNamesakes(recipient).userProfileName ?? ''
      const nameId = thread.onSend(name, { isUserProfileName: true })
      const isRecorded = await payment.pay(
        {
          type: 'SEND_MONEY',
          category: 'send-money',
          description: '',
          recipient: {
            amount,
            memberId: recipient.userId,
            memberAvatar: recipient.userProfileAvatar ?? '',
          },
        },
        candidates.map((member) => ({ ...member, isSelected: isRecipient(member) })),
      )
      if (!isRecorded) thread.retractMessage(nameId)
    },

    cancel() {
      thread.onSend(t('button.cancel'))
      endStep()
    },
  }
}
