import { endConversation } from '@/chat/act/endConversation'
import { commonParams } from '@/chat/reply/messageResponse'
import { useAppSelector } from '@/core/store/hooks'
import { getGroupMembers } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { useTranslate } from '@/core/translation/useTranslate'
import type { SharedMember } from '@/core/types/accountProfile'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { usePayment } from '@/feature/Chat/card/Payment/usePayment'
import { useComposerLock } from '@/feature/Chat/card/useComposerLock'
import { useHandleChatToolBar } from '@/feature/Chat/useHandleChatToolBar'

const idOf = ({ userId }: SharedMember) => String(userId ?? '')

/** Whom the user has sent money to. Until that is answered, the composer is locked. */
export function useSelectRecipient(card: CardProps<'selectRecipient'>) {
  const { message, thread } = card
  const { chatHistoryId = '', isOldMessage } = thread
  const { t } = useTranslate()
  const ownId = useAppSelector(getUserInfo)?._id ?? ''
  const groupMembers = useAppSelector(getGroupMembers)
  const { amount, currency, choice, choose, isPaid, hasFailed, ...payment } = usePayment(card)
  const members = message.payload?.transactionMembers ?? []
  // Who is named in the message is chosen already.
  const named = members.find(({ isSelected }) => isSelected)
  const { recipientId = named ? idOf(named) : '' } = choice
  // What has failed can be tried again, although the recipient's name may stand below the card.
  const canChoose = !isPaid && (!isOldMessage || hasFailed)
  // It may be recorded all the same, and then nothing is cancelled.
  const isWaiting = !isOldMessage && !hasFailed

  const candidates = members.filter((member) => idOf(member) && idOf(member) !== ownId)
  const isRecipient = (member: SharedMember) => idOf(member) === recipientId

  function endStep() {
    payment.endPayment()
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
      choose({ recipientId: idOf(member) })
    },

    async confirm() {
      if (payment.refuseFormerMember()) return endStep()
      // The group's list may be on its way just now.
      const recipient = groupMembers.find(isRecipient) ?? candidates.find(isRecipient)
      if (!recipient) return
      const name = recipient.userProfileName ?? ''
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
      if (!isRecorded) thread.takeBack(nameId)
    },

    cancel() {
      thread.onSend(t('button.cancel'))
      endStep()
    },
  }
}
