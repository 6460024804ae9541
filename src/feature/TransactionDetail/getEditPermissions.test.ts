/*
 * Tests the edit permissions for group and family profiles. Each row of the group table builds a
 * transaction, checks which category the user sees, and then checks the two permission flags. A
 * separate test covers profiles that aren't groups, where membership alone decides.
 */
import type { Transaction } from '@/core/types/transaction'
import { getCategoryForUser } from '@/data/transaction/getCategoryForUser'
import { createSampleTransaction } from '@/test/samples'
import { getEditPermissions } from './getEditPermissions'

/**
 * 'an' pays or sends, 'binh' receives, and 'chi' appears in neither sample.
 */
const [an, binh] = [{ memberId: 'an' }, { memberId: 'binh' }]
const bill = { category: 'group-expense', paidBy: an }
const transfer = { category: 'send-money', sendBy: an, recipient: binh }

// The last column is shorthand for the flags: 'all' means everything, 'tags' only the tags, and an
// empty text nothing.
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
  const transaction = createSampleTransaction('trip', changes)
  expect(getCategoryForUser(transaction, userId)).toBe(category)
  // `isUserNotInProfile` stays false here, so differences between the rows come from the
  // transaction and the user.
  const reader = { transaction, userId, isGroup: true, isUserNotInProfile: false }
  expect(getEditPermissions(reader)).toEqual({
    isAllowEdit: rights === 'all',
    isAllowEditTags: rights !== '',
  })
})

test('lets every member of a family edit everything, and former members nothing', () => {
  const family = { transaction: createSampleTransaction('lunch'), userId: 'chi', isGroup: false }
  const all = { isAllowEdit: true, isAllowEditTags: true }
  expect(getEditPermissions({ ...family, isUserNotInProfile: false })).toEqual(all)
  // Leaving the profile removes even the right to edit tags, although the transaction itself is
  // unchanged.
  const nothing = { isAllowEdit: false, isAllowEditTags: false }
  expect(getEditPermissions({ ...family, isUserNotInProfile: true })).toEqual(nothing)
})
