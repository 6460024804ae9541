import type { Transaction } from '@/core/types/transaction'
import { groupCategory } from '@/data/transaction/groupCategory'
import { sampleTransaction } from '@/test/samples'
import { findRights } from './findRights'

const [an, binh] = [{ memberId: 'an' }, { memberId: 'binh' }]
const bill = { category: 'group-expense', paidBy: an }
const transfer = { category: 'send-money', sendBy: an, recipient: binh }

test.each<[string, Partial<Transaction>, string, string, string]>([
  ['who paid a bill', bill, 'an', 'self-paid', 'all'],
  ['who shares it', bill, 'binh', 'other-paid', 'tags'],
  ['who sent money', transfer, 'an', 'send-money', 'all'],
  ['who got it', transfer, 'binh', 'received-money', 'tags'],
  ['who only looks on', transfer, 'chi', 'send-money', 'tags'],
  ['who was taken out of it', { ...bill, isNoLongerInvolvedUser: true }, 'chi', 'other-paid', ''],
  ['who deleted it', { ...bill, isDeleted: true }, 'an', 'self-paid', ''],
])('in a group, %s', (_, changes, userId, category, rights) => {
  const transaction = sampleTransaction('trip', changes)
  expect(groupCategory(transaction, userId)).toBe(category)
  const reader = { transaction, userId, isGroup: true, isUserNotInProfile: false }
  expect(findRights(reader)).toEqual({
    isAllowEdit: rights === 'all',
    isAllowEditTags: rights !== '',
  })
})

test('everybody in a family changes everything, who has left it nothing', () => {
  const family = { transaction: sampleTransaction('lunch'), userId: 'chi', isGroup: false }
  const all = { isAllowEdit: true, isAllowEditTags: true }
  expect(findRights({ ...family, isUserNotInProfile: false })).toEqual(all)
  const nothing = { isAllowEdit: false, isAllowEditTags: false }
  expect(findRights({ ...family, isUserNotInProfile: true })).toEqual(nothing)
})
