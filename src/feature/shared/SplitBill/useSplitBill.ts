import { useState } from 'react'
import { deselectAll, selectAll, setShare, toggleMember, typeShare } from '@/core/money/splitBill'
import { typeAmount, writeAmount } from '@/core/money/typedAmount'
import { useTranslate } from '@/core/translation/useTranslate'
import type { SplitMember } from '@/data/transaction/splitMembers'

export interface Bill {
  /** The bill, as text with "." before its decimals. */
  amount: string
  members: readonly SplitMember[]
  setMembers: (members: readonly SplitMember[]) => void
  /** Says what is wrong, or with an empty text that nothing is. */
  setErrorText: (error: string) => void
  /** The keypad takes the place of the form's buttons. */
  setFooterButtonStatus: (status: 'SHOW' | 'HIDE') => void
  /** It is shown as somebody may have left it. */
  isResumed?: boolean
}

/** A member's share while it is being typed. */
interface TypedShare {
  userId: string | null
  text: string
  /** No key has changed the share since it was tapped. */
  isUntouched: boolean
}

/** Who takes part in a bill and with how much. What is typed counts when the keypad is done with. */
export function useSplitBill({
  members,
  amount,
  setMembers,
  setErrorText,
  setFooterButtonStatus,
  isResumed = false,
}: Bill) {
  const { t } = useTranslate()
  const [typed, setTyped] = useState<TypedShare>()
  const [isChanged, setIsChanged] = useState(isResumed)
  const bill = Number(amount)
  const indexInputFocus = typed ? members.findIndex(({ userId }) => userId === typed.userId) : -1
  // Until somebody changes the split, the link offers to start from nobody.
  const isDeselect = !isChanged || members.every(({ isSelected }) => isSelected)

  const change = (changed: readonly SplitMember[]) => {
    setIsChanged(true)
    setMembers(changed)
    const isTooMuch = changed.some(({ isError }) => isError)
    setErrorText(isTooMuch ? t('transactionCRUD.requireTotalAmount') : '')
  }

  const withTypedShare = () =>
    typed && indexInputFocus >= 0 ? typeShare(members, indexInputFocus, typed.text, bill) : members

  const closeKeypad = () => {
    if (!typed) return
    setTyped(undefined)
    setFooterButtonStatus('SHOW')
  }

  return {
    isDeselect,
    /** The member whose share is typed, or -1. */
    indexInputFocus,
    typedShare: typed?.text,
    // Its "Done" brings the form's buttons back, also when the member has left the group meanwhile.
    isVisibleCalc: typed !== undefined,
    numberMemberSelected: members.filter(({ isSelected }) => isSelected).length,

    onFocus(index: number) {
      // Who only taps one share after the other fixes none of them.
      const shares = typed?.isUntouched ? members : withTypedShare()
      const member = shares[index]
      if (!member?.isSelected) return
      setMembers(shares.map((share) => ({ ...share, isError: false })))
      setErrorText('')
      setTyped({ userId: member.userId, text: writeAmount(member.amount), isUntouched: true })
      setFooterButtonStatus('HIDE')
    },

    onSelectAll() {
      closeKeypad()
      change(isDeselect ? deselectAll(members) : selectAll(members, bill))
    },

    onPressCheckBox: (index: number) => () => {
      const isTyped = index === indexInputFocus
      if (isTyped) closeKeypad()
      change(toggleMember(isTyped ? members : withTypedShare(), index, bill))
    },

    typeNumericKeyboard: (key: string) =>
      setTyped((share) => {
        if (!share) return undefined
        const text = typeAmount(share.text, key)
        return { ...share, text, isUntouched: share.isUntouched && text === share.text }
      }),

    /** Closes the keypad and does nothing more: what was typed stays, and the other shares are as they were. */
    onHideCalc() {
      closeKeypad()
      if (!typed || typed.isUntouched || indexInputFocus < 0) return
      setMembers(setShare(members, indexInputFocus, typed.text))
    },

    pressDoneOnNumericKeyboard() {
      closeKeypad()
      change(withTypedShare())
    },
  }
}
