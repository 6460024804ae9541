/*
 * Checks two rules with one table each: which steps a form shows, and which transaction type is
 * left once a type that the profile does not support has been replaced.
 */
import { getFormSteps, getTransactionType, replaceUnsupportedTransactionType } from './formSteps'

/**
 * Each profile extends the one before, so a row spreads one of them and adds only what differs.
 */
const device = { isGroup: false, isPaidRole: false, isAmountChanged: false }
const server = { ...device, isPaidRole: true }
const group = { ...server, isGroup: true }
const info = { editTransactionType: 'info' } as const
/**
 * `getFormSteps` takes a missing `isIncome` as true, so expenses have to say false.
 */
const expense = { isIncome: false }

test.each([
  ['an expense', { ...server, ...expense }, 'info selectCategory addTags'],
  ['an income on the device', device, 'info selectCategory addTags'],
  ['an income on the server', server, 'info selectCategory addTags jarBudgeting'],
  ['money sent', { ...group, isSendMoney: true }, 'info addTags'],
  ['a bill', { ...group, ...expense, isExpenseGroup: true }, 'info addTags splitBill'],
  ['the date of an income', { ...server, ...info }, 'info'],
  ['the amount of an income', { ...server, ...info, isAmountChanged: true }, 'info jarBudgeting'],
  ['the amount of an income on the device', { ...device, ...info, isAmountChanged: true }, 'info'],
  ['the amount of an expense', { ...server, ...info, ...expense, isAmountChanged: true }, 'info'],
  ['the amount of a bill', { ...group, ...info, isAmountChanged: true }, 'info splitBill'],
  ['the recipient of a transfer', { ...group, editTransactionType: 'send-money' as const }, 'info'],
  [
    'the members who share a bill',
    { ...group, editTransactionType: 'split-bill' as const },
    'splitBill',
  ],
])('shows the right steps for %s', (_, form, steps) => {
  // The order counts: 'info addTags' becomes ['transactionCRUD.info', 'transactionCRUD.addTags'].
  expect(getFormSteps(form)).toEqual(steps.split(' ').map((step) => `transactionCRUD.${step}`))
})

test.each([
  ['an income in a group', { isIncome: true }, true, 'GROUP_EXPENSE'],
  ['a transfer in a group', { isSendMoney: true }, true, 'SEND_MONEY'],
  ['a transfer elsewhere', { isSendMoney: true }, false, 'EXPENSE'],
  ['a bill elsewhere', { isIncome: false, isExpenseGroup: true }, false, 'EXPENSE'],
  ['an income elsewhere', { isIncome: true }, false, 'INCOME'],
])('opens a form that the profile supports for %s', (_, params, isGroup, type) => {
  // A transfer outside a group has all its flags reset and becomes an EXPENSE, while a transfer in
  // a group passes through unchanged.
  expect(getTransactionType(replaceUnsupportedTransactionType(params, isGroup))).toBe(type)
})
