/*
 * Maps a step's key to the content of that step and fills in its props from the form. `StepPage`
 * looks up a render function in a table and calls it with the form, so all values and setters come
 * from that one object and nothing is stored here. The first step gets the amount as typed, while
 * the jar and split steps get `form.value`.
 */
import type { ReactNode } from 'react'
import { AddTags } from '@/feature/shared/AddTags/AddTags'
import { JarBudgetingSetup } from '@/feature/shared/JarBudgetingSetup/JarBudgetingSetup'
import { SelectCategory } from '@/feature/shared/SelectCategory/SelectCategory'
import { SplitBill } from '@/feature/shared/SplitBill/SplitBill'
import type { FormStep } from '@/feature/TransactionCRUD/formSteps'
import type { TransactionForm } from '@/feature/TransactionCRUD/useTransactionCRUD'
import { Info } from './Info'

interface StepPageProps {
  /**
   * Must be a key of `PAGES`, which the type ensures.
   */
  step: FormStep
  form: TransactionForm
}

/**
 * The `Record` type demands an entry for each `FormStep`, so a new step doesn't compile until it
 * has a page here. The entries are plain functions called while `StepPage` renders, not
 * components. A hook inside one would therefore belong to `StepPage`, and the order of hooks would
 * change with the step.
 */
const PAGES: Record<FormStep, (form: TransactionForm) => ReactNode> = {
  'transactionCRUD.info': (form) => (
    <Info
      amount={form.typedAmount}
      currencyCode={form.currency}
      onSelectedCurrency={form.setCurrency}
      errorAmount={form.errorAmount}
      isVisibleCalc={form.isVisibleCalc}
      onShowCalc={form.onShowCalc}
      onHideCalc={form.onHideCalc}
      isGroup={form.isGroup}
      isExpenseGroup={form.isExpenseGroup}
      members={form.members}
      memberSendTo={form.memberSendTo}
      setMemberSendTo={form.setMemberSendTo}
      errorMemberSelected={form.errorMemberSelected}
      setErrorMemberSelected={form.setErrorMemberSelected}
      note={form.note}
      onChangeNote={form.setNote}
      createdAt={form.createdAt}
      onSelectDate={form.setCreatedAt}
      setFooterButtonStatus={form.setFooterButtonStatus}
    />
  ),
  'transactionCRUD.selectCategory': (form) => (
    <SelectCategory
      isIncome={form.isIncome}
      category={form.category}
      onSelectCategory={form.setCategory}
    />
  ),
  'transactionCRUD.addTags': (form) => (
    <AddTags
      isIncome={form.isIncome}
      isSendMoney={form.isSendMoney}
      tagsAdded={form.tags}
      onAddTags={form.setTags}
    />
  ),
  'transactionCRUD.jarBudgeting': (form) => (
    <JarBudgetingSetup
      id={form.id}
      amount={form.value}
      currencyCode={form.currency}
      isLoadBudget={form.isLoadBudget}
      getBudgets={form.getBudgets}
      setFooterButtonStatus={form.setFooterButtonStatus}
    />
  ),
  'transactionCRUD.splitBill': (form) => (
    <SplitBill
      amount={form.value}
      members={form.members}
      currencyCode={form.currency}
      setMembers={form.setMembers}
      setErrorText={form.setErrorText}
      setFooterButtonStatus={form.setFooterButtonStatus}
    />
  ),
}

/** What the person sees of one step. */
export const StepPage = ({ step, form }: StepPageProps) => PAGES[step](form)
