/*
 * Checks who may edit a transaction, in a group and in a family. The group cases run from a table
 * that also checks the category each user sees, since both results depend on the user's part in
 * the transaction.
 */
import type { Transaction } from '@/core/types/transaction'
import { groupCategory } from '@/data/transaction/groupCategory'
import { sampleTransaction } from '@/test/samples'
import { findRights } from './findRights'

/**
 * The third user, 'chi', has no part in the bill or the transfer.
 */
const [an, binh] = [{ memberId: 'an' }, { memberId: 'binh' }]
const bill = { category: 'group-expense', paidBy: an }
const transfer = { category: 'send-money', sendBy: an, recipient: binh }

// The columns are the case's name, the changes to the sample, the user, the expected category and
// the expected rights.
test.each<[string, Partial<Transaction>, string, string, string]>([
  ['the payer of a bill', bill, 'an', 'self-paid', 'all'],
  ['a member who shares a bill', bill, 'binh', 'other-paid', 'tags'],
  ['the sender of a transfer', transfer, 'an', 'send-money', 'all'],
  ['the recipient of a transfer', transfer, 'binh', 'received-money', 'tags'],
  ['a member without a part in a transfer', transfer, 'chi', 'send-money', 'tags'],
  [
    'a member removed from a bill',
    { ...bill, isNoLongerInvolvedUser: true },
    'chi',
    'other-paid',
    '',
  ],
  ['the payer of a deleted bill', { ...bill, isDeleted: true }, 'an', 'self-paid', ''],
])('limits what %s may edit in a group', (_, changes, userId, category, rights) => {
  const transaction = sampleTransaction('trip', changes)
  expect(groupCategory(transaction, userId)).toBe(category)
  const reader = { transaction, userId, isGroup: true, isUserNotInProfile: false }
  // 'all' expects both flags, 'tags' only the second and an empty text neither.
  expect(findRights(reader)).toEqual({
    isAllowEdit: rights === 'all',
    isAllowEditTags: rights !== '',
  })
})

test('lets every member of a family edit everything, and former members nothing', () => {
  // 'chi' isn't set as payer here, so the rights must come from `isGroup` being false.
  const family = { transaction: sampleTransaction('lunch'), userId: 'chi', isGroup: false }
  const all = { isAllowEdit: true, isAllowEditTags: true }
  expect(findRights({ ...family, isUserNotInProfile: false })).toEqual(all)
  const nothing = { isAllowEdit: false, isAllowEditTags: false }
  expect(findRights({ ...family, isUserNotInProfile: true })).toEqual(nothing)
})
