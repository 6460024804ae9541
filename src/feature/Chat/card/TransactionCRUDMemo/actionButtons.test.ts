/*
 * Checks which buttons `actionButtons` offers, and in which order, for combinations of transaction
 * and profile. Each row overrides fields of a sample transaction and names the expected labels.
 */
import type { Transaction } from '@/core/types/transaction'
import { createSampleTransaction } from '@/test/samples'
import { actionButtons } from './actionButtons'

/**
 * Each profile builds on the one before. `groupProfile` therefore inherits `isOwn: false`, and the
 * rows about the user's own transactions have to set it back.
 */
const localProfile = { isGroup: false, isPaidRole: false, isOwn: true }
const familyProfile = { ...localProfile, isPaidRole: true, isOwn: false }
const groupProfile = { ...familyProfile, isGroup: true }

const income: Partial<Transaction> = { type: 'INCOME', tags: ['salary'] }
const sentMoney: Partial<Transaction> = { type: 'SEND_MONEY', description: '' }
const bill: Partial<Transaction> = { type: 'GROUP_EXPENSE' }

// Rows that expect `addTags` rely on a sample without tags, while `income` has one and gets
// `changeTags`.
test.each([
  ['an expense', {}, localProfile, 'notTypeIncome changeCategory addTags'],
  [
    'an expense whose type was changed',
    { isChangedType: true },
    localProfile,
    'changeCategory addTags',
  ],
  ['an income on the device', income, localProfile, 'notTypeExpense changeCategory changeTags'],
  [
    'an income that fills jars',
    income,
    familyProfile,
    'notTypeExpense viewCurrentBudget changeCategory changeTags changeJarBudgeting',
  ],
  ['your bill', bill, { ...groupProfile, isOwn: true }, 'changeInfo addTags changeMember'],
  ["another member's bill", bill, groupProfile, 'addTags'],
  ['money that you sent', sentMoney, { ...groupProfile, isOwn: true }, 'addNote addTags'],
])('offers the right changes for %s', (_, changes, profile, expected) => {
  // The shared prefix is cut off and the labels are joined, so a missing, extra or misplaced
  // button fails the comparison.
  const buttons = actionButtons(createSampleTransaction('1', changes), profile)
  expect(buttons.map(({ label }) => label.replace('messagesReply.', '')).join(' ')).toBe(expected)
})
