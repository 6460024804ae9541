import { useState } from 'react'
import { endConversation } from '@/chat/act/endConversation'
import { commonParams } from '@/chat/reply/messageResponse'
import { findSplitError } from '@/core/money/splitBill'
import { useAppSelector } from '@/core/store/hooks'
import { getGroupMembers } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import TranslateService from '@/core/translation/TranslateService'
import { useTranslate } from '@/core/translation/useTranslate'
import { keepShares, type SplitMember, withoutFormer } from '@/data/transaction/splitMembers'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { usePayment } from '@/feature/Chat/card/Payment/usePayment'
import { useSplitBill as useSplit } from '@/feature/shared/SplitBill/useSplitBill'
import { readMembers, sharesOf, withShares } from './cardMembers'

/** The user's "Cancel" is read before the assistant's answer to it. */
const ANSWER_TIME = 750

/** Divides a group's expense between its members on a card, and records it. */
export function useSplitBill(card: CardProps<'splitBill'>) {
  const { message, thread } = card
  const { chatHistoryId = '', isOldMessage } = thread
  const { t } = useTranslate()
  const { amount, currency, choice, choose, isPaid, hasFailed, ...payment } = usePayment(card)
  const [errorMessage, setErrorText] = useState('')

  const userId = useAppSelector(getUserInfo)?._id
  const kept = readMembers(message.payload?.transactionMembers ?? [], userId)
  const amounts = kept.map((member) => Number(member.amount))
  /** As the bill was divided when the card came. */
  const [first, setFirst] = useState<readonly number[]>([])
  if (!first.length && amounts.length) setFirst(amounts)
  const proposed = choice.proposed ?? first
  const isDividedElsewhere = !isPaid && amounts.some((share, place) => share !== proposed[place])
  const isLocked = isOldMessage || isPaid
  const divided = isDividedElsewhere ? kept : withShares(kept, choice.shares)
  // Who has left the group since the question came pays for nothing new.
  const groupMembers = useAppSelector(getGroupMembers)
  const members =
    isLocked || isDividedElsewhere
      ? divided
      : keepShares(withoutFormer(divided, groupMembers), divided, amount)

  const divide = (changed: readonly SplitMember[]) =>
    choose({ proposed: [...proposed], shares: sharesOf(changed) })

  const split = useSplit({
    members,
    setErrorText,
    setMembers: divide,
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
    // After a failure it may be recorded all the same.
    canCancel: !isLocked && !hasFailed,
    totalMember: members.length,
    isDisableButton: isLocked || !split.numberMemberSelected || errorMessage !== '',

    onPressCheckBox: (index: number) => split.onPressCheckBox(index)(),

    async handleSplitExpense() {
      if (payment.refuseFormerMember()) return
      const error = findSplitError(members, amount)
      if (error) return setErrorText(t(error))
      // The card goes on to show whom it has charged.
      divide(members)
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
      }, ANSWER_TIME)
    },
  }
}
