/*
 * Connects each step of the form to the component that edits it. `TransactionFormStep` picks a
 * small page component from a table and renders it with the form, and that page unpacks the form
 * into the props its child expects. The pages keep no state of their own, so edits go straight
 * back through the form's setters.
 */
import type { ComponentType } from 'react'
import { AddTags } from '@/feature/shared/AddTags/AddTags'
import { JarBudgetingSetup } from '@/feature/shared/JarBudgetingSetup/JarBudgetingSetup'
import { SelectCategory } from '@/feature/shared/SelectCategory/SelectCategory'
import { SplitBill } from '@/feature/shared/SplitBill/SplitBill'
import type { FormStep } from '@/feature/TransactionCRUD/formSteps'
import type { TransactionForm } from '@/feature/TransactionCRUD/useTransactionCRUD'
import { Info } from './Info'

/**
 * Shared by all pages, so that the table can treat them alike.
 */
interface PageProps {
  form: TransactionForm
}

// Each page passes only the values that its step needs. Otherwise every press on the calculator
// would render the other steps again.

const InfoPage = ({ form }: PageProps) => (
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
)

/**
 * `isIncome` is passed along with the selection because the category step depends on the kind of
 * transaction.
 */
const CategoryPage = ({ form }: PageProps) => (
  <SelectCategory
    isIncome={form.isIncome}
    category={form.category}
    onSelectCategory={form.setCategory}
  />
)

/**
 * The page can be mounted while another step is in view, so `isShown` compares the current step
 * with this one. If `addTags` is at index 2 of `steps`, it is true for a `currentStep` of 2 and
 * false for 1.
 */
const TagsPage = ({ form }: PageProps) => (
  <AddTags
    isIncome={form.isIncome}
    isSendMoney={form.isSendMoney}
    tagsAdded={form.tags}
    onAddTags={form.setTags}
    onTypeTag={form.onTypeTag}
    isShown={form.steps[form.currentStep] === 'transactionCRUD.addTags'}
  />
)

/**
 * Takes `form.value` rather than the typed text, which may still be a sum such as "12+3".
 */
const JarsPage = ({ form }: PageProps) => (
  <JarBudgetingSetup
    id={form.id}
    amount={form.value}
    currencyCode={form.currency}
    isLoadBudget={form.isLoadBudget}
    getBudgets={form.getBudgets}
    setFooterButtonStatus={form.setFooterButtonStatus}
  />
)

/**
 * `setMembers` writes to the same `form.members` that the first step offers as recipients.
 */
const SplitPage = ({ form }: PageProps) => (
  <SplitBill
    amount={form.value}
    members={form.members}
    currencyCode={form.currency}
    setMembers={form.setMembers}
    setErrorText={form.setErrorText}
    setFooterButtonStatus={form.setFooterButtonStatus}
  />
)

/**
 * A step without a page here is a type error. The components are created once, outside of
 * rendering, so React recognises them between renders and keeps the state below them.
 */
const PAGES: Record<FormStep, ComponentType<PageProps>> = {
  'transactionCRUD.info': InfoPage,
  'transactionCRUD.selectCategory': CategoryPage,
  'transactionCRUD.addTags': TagsPage,
  'transactionCRUD.jarBudgeting': JarsPage,
  'transactionCRUD.splitBill': SplitPage,
}

/** Renders the page of the given step. */
export function TransactionFormStep({ step, form }: PageProps & { step: FormStep }) {
  // The capital letter matters: JSX would treat a lower-case name as a built-in element.
  const Page = PAGES[step]
  return <Page form={form} />
}
