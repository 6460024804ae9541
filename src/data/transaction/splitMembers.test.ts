/*
 * Checks how a bill's shares are built and carried over when a group changes. The tests share one
 * group in which binh has left, and compare through `shares`, which reduces a selected member to
 * an id with an amount and an unselected one to the bare id.
 */
import type { SharedMember } from '@/core/types/accountProfile'
import {
  applyEditedShares,
  createEvenSplit,
  getRecordedSplit,
  type SplitMember,
} from './splitMembers'

const member = (userId: string, state?: SharedMember['state']): SharedMember => ({ userId, state })

const group = [member('an', 'Accepted'), member('binh', 'Leaved'), member('chi'), member('dung')]

const shares = (members: readonly SplitMember[]) =>
  members.map(({ userId, isSelected, amount }) => (isSelected ? [userId, amount] : userId))

test('splits a new bill evenly between the active members, with the user first', () => {
  const split = createEvenSplit(group, 'dung', 10)
  // dung comes last in the group but still gets the odd cent of 10 / 3, and is moved to the front.
  expect(shares(split)).toEqual([
    ['dung', '3.34'],
    ['an', '3.33'],
    ['chi', '3.33'],
  ])
})

test('keeps former members in a recorded bill, and offers active members who are not part of it', () => {
  const splitFor = [
    { memberId: 'binh', amount: 2.5 },
    { memberId: 'an', amount: 7.5 },
    { memberId: 'em', amount: 1, userProfileName: 'Em' },
  ]
  const split = getRecordedSplit(group, 'an', splitFor)
  // Recorded amounts are only turned into text, hence "7.5" and not "7.50". em is not in the
  // group, so the name comes from the bill.
  expect(shares(split)).toEqual([['an', '7.5'], 'chi', 'dung', ['binh', '2.5'], ['em', '1']])
  expect(split.filter(({ isDeactivate }) => isDeactivate)).toMatchObject([{ userId: 'binh' }])
  expect(split.at(-1)).toMatchObject({ userProfileName: 'Em' })
})

test('keeps the shares that the user has typed when the group changes', () => {
  const typed = createEvenSplit(group, 'an', 9).map((entry) =>
    entry.isYou ? { ...entry, amount: '5', isEdit: true } : { ...entry, amount: '2.00' },
  )
  const joined = createEvenSplit([...group, member('giang')], 'an', 9)
  expect(shares(applyEditedShares(joined, typed, 9))).toEqual([
    ['an', '5'],
    ['chi', '2.00'],
    ['dung', '2.00'],
    'giang',
  ])
  // Losing chi's 2.00 triggers a new split: an keeps the typed 5, so dung gets 9 - 5 = 4.00.
  const withoutChi = createEvenSplit([member('an'), member('dung')], 'an', 9)
  expect(shares(applyEditedShares(withoutChi, typed, 9))).toEqual([
    ['an', '5'],
    ['dung', '4.00'],
  ])
})
