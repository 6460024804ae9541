import { useState } from 'react'
import { endConversation } from '@/chat/act/endConversation'
import { commonParams } from '@/chat/reply/messageResponse'
import { findSplitError } from '@/core/money/splitBill'
import { useAppSelector } from '@/core/store/hooks'
import { getGroupMembers } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import TranslateService from '@/core/translation/TranslateService'
import { useTranslate } from '@/core/translation/useTranslate'
import {
  applyEditedShares,
  removeFormerMembers,
  type SplitMember,
} from '@/data/transaction/splitMembers'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { usePaymentCard } from '@/feature/Chat/card/Payment/usePaymentCard'
import { useSplitBill as useSplit } from '@/feature/shared/SplitBill/useSplitBill'
import { applyStoredShares, getSharesByMemberId, toSplitMembers } from './cardMembers'

/** How long the user's "Cancel" is visible before the reply, in milliseconds. */
const REPLY_DELAY = 750

/** Lets the user split an expense between the members of a group, and records it. */
export function useSplitBill(card: CardProps<'splitBill'>) {
  const { message, thread } = card
  const { chatHistoryId = '', isOldMessage } = thread
  const { t } = useTranslate()
  const { amount, currency, choice, saveChoice, isPaid, hasFailed, ...payment } =
    usePaymentCard(card)
  const [errorText, setErrorText] = useState('')

  const userId = useAppSelector(getUserInfo)?._id
  const messageMembers = toSplitMembers(message.payload?.transactionMembers ?? [], userId)
  const amounts = messageMembers.map((member) => Number(member.amount))
  /** The shares that the message contained when the card was first rendered. */
  const [initialShares, setInitialShares] = useState<readonly number[]>([])
  if (!initialShares.length && amounts.length) setInitialShares(amounts)
  const proposedShares = choice.proposed ?? initialShares
  const isSplitOnOtherDevice =
    !isPaid && amounts.some((share, index) => share !== proposedShares[index])
  const isLocked = isOldMessage || isPaid
  const splitMembers = isSplitOnOtherDevice
    ? messageMembers
    : applyStoredShares(messageMembers, choice.shares)
  // Exclude members who have left the group since the message was created.
  const groupMembers = useAppSelector(getGroupMembers)
  const members =
    isLocked || isSplitOnOtherDevice
      ? splitMembers
      : applyEditedShares(removeFormerMembers(splitMembers, groupMembers), splitMembers, amount)

  // Hide the error if the split has become correct because a member left the group.
  const errorMessage = findSplitError(members, amount) ? errorText : ''

  const storeShares = (updatedMembers: readonly SplitMember[]) =>
    saveChoice({ proposed: [...proposedShares], shares: getSharesByMemberId(updatedMembers) })

  const split = useSplit({
    members,
    setErrorText,
    setMembers: storeShares,
    amount: String(amount),
    setFooterButtonStatus: () => {},
    isResumed: true,
  })

  return {
    ...split,
    amount,
    currency,
    members,
    errorMessage,
    isLocked,
    isLive: !isOldMessage,
    // The server may have recorded the bill even if the request failed.
    canCancel: !isLocked && !hasFailed,
    totalMember: members.length,
    isDisableButton: isLocked || !split.numberMemberSelected || errorMessage !== '',

    onPressCheckBox: (index: number) => split.onPressCheckBox(index)(),

    async handleSplitExpense() {
      if (payment.refuseFormerMember()) return
      const error = findSplitError(members, amount)
      if (error) return setErrorText(t(error))
      // Store the shares, so that the card continues to show them.
      storeShares(members)
      const isRecorded = await payment.pay(
        {
          type: 'GROUP_EXPENSE',
          category: 'group-expense',
          description: message.payload?.transactionParams.description ?? '',
          splitFor: members
            .filter(({ isSelected }) => isSelected)
            .map((member) => ({
              memberId: member.userId,
              amount: Number(member.amount),
              memberAvatar: member.userProfileAvatar,
            })),
        },
        [...members],
      )
      if (isRecorded) endConversation(chatHistoryId)
    },

    handlePressCancel() {
      thread.onSend(t('button.cancel'), { isDoneByCard: true })
      endConversation(chatHistoryId)
      setTimeout(() => {
        const text = TranslateService.translate('messagesReply.cancelAddExpense')
        thread.setMessages([{ ...commonParams(), text }])
      }, REPLY_DELAY)
    },
  }
}
