import { useState } from 'react'
import { useCalculator } from '@/components/Calculator/useCalculator'
import type { TransactionFormParams } from '@/core/navigation/routeParams'
import { useNewDayListener } from '@/core/platform/useNewDayListener'
import { useAppSelector } from '@/core/store/hooks'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import type { SharedMember } from '@/core/types/accountProfile'
import type { JarShare, TransactionMember } from '@/core/types/transaction'
import type { DateInput } from '@/core/utils/formatDate'
import { useNamesakes } from '@/core/utils/useNamesakes'
import { DEFAULT_CATEGORIES, getTransactionType } from './formSteps'
import type { TransactionDraft } from './transactionDraft'
import { useSelectableMembers } from './useSelectableMembers'

const toMember = ({
  memberId,
  memberAvatar,
  userProfileName,
}: TransactionMember): SharedMember => ({
  userId: memberId,
  userProfileName,
  userProfileAvatar: memberAvatar,
})

/**
 * Holds the values of the transaction form. When editing, starts with the recorded values. Later
 * changes to the group or profile do not overwrite the user's input.
 */
export function useTransactionDraft(params: TransactionFormParams) {
  const { transactionParams: transaction } = params
  const type = getTransactionType(params)
  const defaultCurrency = useAppSelector(getDefaultCurrency)?.code ?? ''

  const calculator = useCalculator(String(transaction?.amount ?? 0))
  // Fixes the currency once the user types an amount. Before that, the form follows the main
  // currency of the selected profile.
  const [currency, setCurrency] = useState(transaction?.currency ?? '')
  if (!currency && defaultCurrency && calculator.value !== '0') setCurrency(defaultCurrency)
  const [note, setNote] = useState(transaction?.description ?? '')
  const [selectedDate, setCreatedAt] = useState<DateInput | undefined>(transaction?.date)
  const [today, setToday] = useState(Date.now)
  useNewDayListener(() => setToday(Date.now()))
  // Fixes the date once an amount is typed. The later steps do not show the date, so the user would
  // not notice a change at midnight.
  if (!selectedDate && calculator.value !== '0') setCreatedAt(today)
  const [category, setCategory] = useState(transaction?.category || DEFAULT_CATEGORIES[type])
  const [tags, setTags] = useState<readonly string[]>(transaction?.tags ?? [])
  const [budgets, setBudgets] = useState<readonly JarShare[]>(transaction?.budgets ?? [])
  const [memberSendTo, setMemberSendTo] = useState(
    () => transaction?.recipient && toMember(transaction.recipient),
  )
  const { members, setMembers } = useSelectableMembers(params, calculator.result)
  const { addEmailsToNamesakes } = useNamesakes()

  const draft: TransactionDraft = {
    type,
    value: calculator.result,
    currency: currency || defaultCurrency,
    note,
    createdAt: selectedDate ?? today,
    category,
    tags,
    budgets,
    members: addEmailsToNamesakes(members),
    memberSendTo: addEmailsToNamesakes(memberSendTo),
  }

  return {
    draft,
    calculator,
    setCurrency,
    setNote,
    setCreatedAt,
    setCategory,
    setTags,
    setBudgets,
    setMembers,
    setMemberSendTo,
  }
}
