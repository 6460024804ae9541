import { useState } from 'react'
import {
  applyTypedShare,
  deselectAll,
  selectAll,
  setShare,
  toggleMember,
} from '@/core/money/splitBill'
import { applyKeyToAmount, formatPlainAmount } from '@/core/money/typedAmount'
import { useTranslate } from '@/core/translation/useTranslate'
import type { SplitMember } from '@/data/transaction/splitMembers'

export interface Bill {
  /** The total of the bill, as text with a decimal point. */
  amount: string
  members: readonly SplitMember[]
  setMembers: (members: readonly SplitMember[]) => void
  /** Called with an error message, or with an empty string if there is no error. */
  setErrorText: (error: string) => void
  /** Called with "HIDE" while the keypad covers the form's buttons. */
  setFooterButtonStatus: (status: 'SHOW' | 'HIDE') => void
  /** Whether the user has come back to this step, and may have changed the shares before. */
  isResumed?: boolean
}

interface ActiveShare {
  userId: string | null
  text: string
  /** Whether the user has selected the share but not changed it. */
  isUntouched: boolean
}

/**
 * Manages which members share a bill, and how much each of them pays. A typed share changes the
 * others only when the user leaves its field.
 */
export function useSplitBill({
  members,
  amount,
  setMembers,
  setErrorText,
  setFooterButtonStatus,
  isResumed = false,
}: Bill) {
  const { t } = useTranslate()
  const [activeShare, setActiveShare] = useState<ActiveShare>()
  const [isChanged, setIsChanged] = useState(isResumed)
  const total = Number(amount)
  const indexInputFocus = activeShare
    ? members.findIndex(({ userId }) => userId === activeShare.userId)
    : -1
  // All members are selected initially, so the link says "Deselect all".
  const isDeselect = !isChanged || members.every(({ isSelected }) => isSelected)

  const updateMembers = (newMembers: readonly SplitMember[]) => {
    setIsChanged(true)
    setMembers(newMembers)
    const hasError = newMembers.some(({ isError }) => isError)
    setErrorText(hasError ? t('transactionCRUD.requireTotalAmount') : '')
  }

  const getMembersWithTypedShare = () =>
    activeShare && indexInputFocus >= 0
      ? applyTypedShare(members, indexInputFocus, activeShare.text, total)
      : members

  const closeKeypad = () => {
    if (!activeShare) return
    setActiveShare(undefined)
    setFooterButtonStatus('SHOW')
  }

  return {
    isDeselect,
    /** The index of the member whose share is being edited, or -1. */
    indexInputFocus,
    typedShare: activeShare?.text,
    // Keep this true even if the edited member leaves the group. Otherwise, the user could not
    // press "Done" to show the form's buttons again.
    isVisibleCalc: activeShare !== undefined,
    numberMemberSelected: members.filter(({ isSelected }) => isSelected).length,

    onFocus(index: number) {
      // Do not treat a share as typed if the user has only selected its field.
      const currentMembers = activeShare?.isUntouched ? members : getMembersWithTypedShare()
      const member = currentMembers[index]
      if (!member?.isSelected) return
      setMembers(currentMembers.map((share) => ({ ...share, isError: false })))
      setErrorText('')
      setActiveShare({
        userId: member.userId,
        text: formatPlainAmount(member.amount),
        isUntouched: true,
      })
      setFooterButtonStatus('HIDE')
    },

    onSelectAll() {
      closeKeypad()
      updateMembers(isDeselect ? deselectAll(members) : selectAll(members, total))
    },

    onPressCheckBox: (index: number) => () => {
      const isTyped = index === indexInputFocus
      if (isTyped) closeKeypad()
      updateMembers(toggleMember(isTyped ? members : getMembersWithTypedShare(), index, total))
    },

    typeNumericKeyboard: (key: string) =>
      setActiveShare((share) => {
        if (!share) return undefined
        const text = applyKeyToAmount(share.text, key)
        return { ...share, text, isUntouched: share.isUntouched && text === share.text }
      }),

    /** Closes the keypad and keeps the typed share. The other shares do not change. */
    onHideCalc() {
      closeKeypad()
      if (!activeShare || activeShare.isUntouched || indexInputFocus < 0) return
      setMembers(setShare(members, indexInputFocus, activeShare.text))
    },

    pressDoneOnNumericKeyboard() {
      closeKeypad()
      updateMembers(getMembersWithTypedShare())
    },
  }
}
