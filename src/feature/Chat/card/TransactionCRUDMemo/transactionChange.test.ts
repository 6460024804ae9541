/*
 * Checks the helpers that compare two versions of a transaction and the summary that decides what
 * its card shows. The pairs come from `createChange`, which applies different overrides to the
 * same sample, so that only the fields named in a test can differ.
 */
import type { MessageType } from '@/core/constants/messageTypes'
import type { Transaction } from '@/core/types/transaction'
import { createSampleTransaction } from '@/test/samples'
import {
  getChangedShares,
  getChangedTags,
  getChangeSummary,
  isJarSplitChanged,
} from './transactionChange'

const createChange = (before: Partial<Transaction>, after: Partial<Transaction>) => ({
  before: createSampleTransaction('1', before),
  after: createSampleTransaction('1', after),
})

// `food` is second in both lists but comes first in the result, since the state decides the order
// before the position does.
test('returns the kept tags first, then the added and the removed ones', () => {
  expect(
    getChangedTags(createChange({ tags: ['old', 'food'] }, { tags: ['new', 'food'] })),
  ).toEqual([
    { name: 'food', state: 'unChanged' },
    { name: 'new', state: 'added' },
    { name: 'old', state: 'removed' },
  ])
  // Swapping two tags adds and removes nothing, so the result is empty rather than two kept tags.
  expect(getChangedTags(createChange({ tags: ['a', 'b'] }, { tags: ['b', 'a'] }))).toEqual([])
  // Without `before` there is nothing to compare with, so even a new tag is not reported.
  expect(getChangedTags({ after: createSampleTransaction('1', { tags: ['new'] }) })).toEqual([])
})

test('returns the share of each member with the previous amount', () => {
  const share = (memberId: string, amount: number) => ({ memberId, amount })
  const shares = getChangedShares(
    createChange(
      { splitFor: [share('binh', 100), share('an', 100)] },
      { splitFor: [share('chi', 50), share('an', 150)] },
    ),
  )
  // `an` is matched by `memberId` and keeps the old 100 next to the new 150, although its position
  // has changed. Added and removed members have no `oldAmount`.
  expect(shares).toEqual([
    { member: share('an', 150), state: 'unChanged', oldAmount: 100 },
    { member: share('chi', 50), state: 'added' },
    { member: share('binh', 100), state: 'removed' },
  ])
})

const createJars = (play: number) => ({ budgets: [{ type: 'play', amount: play }] })

// The second row sets the new total to 9, which differs from the sample's amount. The changed jars
// are then attributed to the total and not to the user.
test.each<[string, Partial<Transaction>, Partial<Transaction>, boolean]>([
  ['different amounts in the jars', createJars(1), createJars(2), true],
  ['a new total, which changes all jars', createJars(1), { ...createJars(2), amount: 9 }, false],
  ['an income that had no jars before', { budgets: [] }, createJars(2), false],
  [
    'an expense',
    { ...createJars(1), type: 'EXPENSE' },
    { ...createJars(2), type: 'EXPENSE' },
    false,
  ],
])('checks whether the user has changed the jars: %s', (_, before, after, isChanged) => {
  // The type is spread before the row's own fields, so the expense row can replace it.
  const income = { type: 'INCOME' } as const
  expect(isJarSplitChanged(createChange({ ...income, ...before }, { ...income, ...after }))).toBe(
    isChanged,
  )
})

test('includes the shares and the recipient only if they have changed', () => {
  const chatLabel = 'messagesReply.editedTransaction'
  const getSummary = (
    messageType: MessageType,
    { before, after }: ReturnType<typeof createChange>,
  ) =>
    getChangeSummary(
      { before, after },
      { messageType, profileType: 'GROUP', chatLabel, isOtherMember: false },
    )
  // Only the amount differs in the first case, going from 1 to 2, which is enough to set
  // `hasNewShares`.
  const bill = { category: 'group-expense', amount: 1 }
  const createTransfer = (memberId: string) => ({ category: 'send-money', recipient: { memberId } })
  const changedInfo = { headline: 'messagesReply.changeInfoSuccess' }

  expect(getSummary('EDIT_TRANSACTION', createChange(bill, { ...bill, amount: 2 }))).toMatchObject({
    ...changedInfo,
    hasNewShares: true,
    hasNewRecipient: false,
  })
  expect(
    getSummary('EDIT_TRANSACTION', createChange(createTransfer('binh'), createTransfer('chi'))),
  ).toMatchObject({
    ...changedInfo,
    hasNewShares: false,
    hasNewRecipient: true,
  })
  // A message about tags changes neither flag, so the headline falls back to the label that came
  // with the message.
  expect(getSummary('EDIT_TRANSACTION_TAGS', createChange(bill, bill))).toMatchObject({
    headline: chatLabel,
    hasNewShares: false,
    hasNewRecipient: false,
  })
})
