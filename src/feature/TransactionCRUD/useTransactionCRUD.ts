/*
 * Combines the draft, the calculator and the save action into one object for the form's screens,
 * and decides which step is shown. The steps, the tags including unconfirmed text, and the
 * readiness of the button are derived again on each render, while the current step and the error
 * messages are kept as state. `onNextStep` closes the calculator, checks the current step, and
 * either advances or passes the draft to `save` through `onDone`. Leaving out steps ends in
 * `onDone` too, so the final checks apply on both paths.
 */
import { useState } from 'react'
import { findSplitError } from '@/core/money/splitBill'
import type { TransactionFormParams } from '@/core/navigation/routeParams'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import type { LabelKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import type { JarShare } from '@/core/types/transaction'
import { usePendingFields } from '@/data/shared/sendEdit'
import type { TransactionFields } from '@/data/transaction/transactionFields'
import { addTypedTag } from '@/feature/shared/AddTags/tagRules'
import { getFormSteps, getFormTitle } from './formSteps'
import { hasChangesToSave, isAmountChanged } from './transactionDraft'
import { useSaveTransaction } from './useSaveTransaction'
import { useTransactionDraft } from './useTransactionDraft'
import { validateAmountAndRecipient } from './validateAmountAndRecipient'

/**
 * Provides the state of the form that adds or edits a transaction, and the navigation between its
 * steps.
 */
export function useTransactionCRUD(params: TransactionFormParams) {
  const { t } = useTranslate()
  const { isPaidRole } = useRole()
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  const { draft, calculator, setBudgets, ...setters } = useTransactionDraft(params)
  const { loading, save } = useSaveTransaction(params)
  const pending = usePendingFields<TransactionFields>(`transaction/${params.id ?? ''}`)

  const [currentStep, setCurrentStep] = useState(0)
  const [footerButtonStatus, setFooterButtonStatus] = useState<'SHOW' | 'HIDE'>('SHOW')
  const [errorAmount, setErrorAmount] = useState<LabelKey>('')
  const [errorMemberSelected, setErrorMemberSelected] = useState<LabelKey>('')
  const [errorText, setErrorText] = useState('')
  const [isJarSplitWrong, setIsJarSplitWrong] = useState(false)
  const [typedTag, setTypedTag] = useState('')
  // Adds the unconfirmed text to the tags without changing the draft. That is why the checks and
  // `save` below receive `tags` from here in place of `draft.tags`.
  const { tags, tagError } = addTypedTag(draft.tags, typedTag)

  const isAdd = !params.id
  // In a group, the user must see how the bill is split, so no step can be skipped.
  const hasSkip = isAdd && !isGroup
  // Uses the calculated result: for "12+3" this is 15.
  const amount = Number(draft.value)
  // The list depends on whether the amount differs from the recorded one, so it can change while
  // the user types. `currentStep` is only an index into it.
  const steps = getFormSteps({
    ...params,
    isGroup,
    isPaidRole,
    isAmountChanged: isAmountChanged(draft.value, params.transactionParams),
  })
  const step = steps[currentStep]
  const nextStep = steps[currentStep + 1]
  const isLoadBudget = step === 'transactionCRUD.jarBudgeting'
  // When a member leaves the group, the split may become valid without an edit.
  const isSplitRight =
    step === 'transactionCRUD.splitBill' && !findSplitError(draft.members, amount)
  // A tag error keeps the button enabled, so that a press can show the message. The jars step
  // depends only on whether its split is valid. This affects only the look of the button:
  // `onNextStep` does not read it.
  const isReady = isLoadBudget
    ? !isJarSplitWrong
    : tagError !== '' || hasChangesToSave({ ...draft, tags }, params, pending)

  const clearErrors = () => {
    setErrorAmount('')
    setErrorText('')
  }

  const onHideCalc = () => {
    // Clears errors only if the calculator was open. Otherwise, closing it again would remove
    // messages that still apply.
    if (calculator.isVisibleCalc) clearErrors()
    calculator.onHideCalc()
  }

  // Checks the split whenever the form has that step, even if another step is showing. If the
  // split and the tag are both wrong, the split is reported first.
  const onDone = () => {
    const splitError =
      steps.includes('transactionCRUD.splitBill') && findSplitError(draft.members, amount)
    const error = splitError || tagError
    if (error) setErrorText(t(error))
    else save({ ...draft, tags })
  }

  /** Checks the first step, and shows an error for missing input. */
  const isInfoComplete = () => {
    const errors = validateAmountAndRecipient({
      amount,
      isSendMoney: draft.type === 'SEND_MONEY',
      hasRecipient: Boolean(draft.memberSendTo),
    })
    // Sets both messages each time, so an empty result also removes an error from an earlier
    // attempt.
    setErrorAmount(errors.errorAmount)
    setErrorMemberSelected(errors.errorMemberSelected)
    return !errors.errorAmount && !errors.errorMemberSelected
  }

  const onNextStep = () => {
    // Must come before the checks, because closing the calculator can clear the errors that they
    // are about to set.
    onHideCalc()
    if (step === 'transactionCRUD.info' && !isInfoComplete()) return
    // The last step returns here, and `onDone` checks the tag itself. The next line therefore
    // matters only when another step follows the tags, such as the split of a group bill.
    if (!nextStep) return onDone()
    if (step === 'transactionCRUD.addTags' && tagError) return setErrorText(t(tagError))
    // The layout is animated only between the first two steps, in both directions, and the
    // animation is requested before the step changes.
    if (currentStep === 0) animateNextLayout()
    setCurrentStep(currentStep + 1)
  }

  const onPrevStep = () => {
    if (currentStep === 0) return
    if (currentStep === 1) animateNextLayout()
    setCurrentStep(currentStep - 1)
    setErrorText('')
  }

  return {
    ...draft,
    ...setters,
    id: params.id,
    isGroup,
    isIncome: draft.type === 'INCOME',
    isSendMoney: draft.type === 'SEND_MONEY',
    isExpenseGroup: draft.type === 'GROUP_EXPENSE',
    isAdd,

    label: t(getFormTitle(params)),
    steps,
    currentStep,
    isLoadBudget,
    onNextStep,
    onPrevStep,
    onSkipAll: onDone,
    loading,
    typeRightButton: isReady ? 'default' : 'disabled',
    labelNextButton: nextStep
      ? `${t('transactionCRUD.next')}: ${t(nextStep)}`
      : t('transactionCRUD.done'),
    labelBackButton: currentStep === 0 ? '' : t('transactionCRUD.back'),
    hasSkip,
    labelBottomButton: hasSkip && currentStep > 0 ? t('transactionCRUD.skip') : '',
    footerButtonStatus,
    setFooterButtonStatus,

    errorAmount: t(errorAmount || (calculator.isFull ? 'error.amountIsFull' : '')),
    errorMemberSelected: t(errorMemberSelected),
    setErrorMemberSelected,
    errorText: isSplitRight ? '' : errorText,
    setErrorText,

    /** The amount as typed, such as "12+3". `value` contains the result. */
    typedAmount: calculator.value,
    isVisibleCalc: calculator.isVisibleCalc,
    isDone: calculator.isDone,
    handleCalc: calculator.handleCalc,
    handleInput(key: string) {
      // Any key removes the amount error and the general error, but keeps the one about the
      // recipient.
      clearErrors()
      calculator.handleInput(key)
    },
    onShowCalc() {
      clearErrors()
      calculator.onShowCalc()
    },
    onHideCalc,

    /** Remembers the typed text. It is saved as a tag even if the user does not confirm it. */
    onTypeTag(text: string) {
      setTypedTag(text)
      setErrorText('')
    },

    /** Called by the jars step with the new split, and with an error if it is invalid. */
    getBudgets(budgets: readonly JarShare[], error: string | null) {
      // Stores the split even if it is invalid. The flag then disables the button for as long as
      // the jars step is shown.
      setBudgets(budgets)
      setIsJarSplitWrong(error !== null)
    },
  } as const
}

/**
 * Derived from the hook's return value, so a field added there becomes part of the type without a
 * second declaration.
 */
export type TransactionForm = ReturnType<typeof useTransactionCRUD>
