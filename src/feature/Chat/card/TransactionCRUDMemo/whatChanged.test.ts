/*
 * Checks how the differences between two versions of a transaction are reported: tags, shares of a
 * bill, jars of an income, and the summary for a group. Each test passes small overrides to
 * `change`, which fills in the rest from one sample, and compares the result with literal values.
 */
import type { MessageType } from '@/core/constants/messageTypes'
import type { Transaction } from '@/core/types/transaction'
import { sampleTransaction } from '@/test/samples'
import { changedShares, changedTags, isJarSplitChanged, tellOf } from './whatChanged'

const change = (before: Partial<Transaction>, after: Partial<Transaction>) => ({
  before: sampleTransaction('1', before),
  after: sampleTransaction('1', after),
})

test('tags that stay come first, then the new ones, then those that are gone', () => {
  // The lists share only `food`. It leads the result even though `new` precedes it in the new
  // list.
  expect(changedTags(change({ tags: ['old', 'food'] }, { tags: ['new', 'food'] }))).toEqual([
    { name: 'food', state: 'unChanged' },
    { name: 'new', state: 'added' },
    { name: 'old', state: 'removed' },
  ])
  // Order alone does not count as a change, so the kept tags are not returned either.
  expect(changedTags(change({ tags: ['a', 'b'] }, { tags: ['b', 'a'] }))).toEqual([])
  // A transaction without an earlier version reports no tags, not even as added.
  expect(changedTags({ after: sampleTransaction('1', { tags: ['new'] }) })).toEqual([])
})

test('members of a bill are shown with what they had to pay before', () => {
  const share = (memberId: string, amount: number) => ({ memberId, amount })
  const shares = changedShares(
    change(
      { splitFor: [share('binh', 100), share('an', 100)] },
      { splitFor: [share('chi', 50), share('an', 150)] },
    ),
  )
  // The only member in both bills is `an`, who comes first with 150 now and 100 before. `binh`
  // keeps the old share of 100, because there is no new one to show.
  expect(shares).toEqual([
    { member: share('an', 150), state: 'unChanged', oldAmount: 100 },
    { member: share('chi', 50), state: 'added' },
    { member: share('binh', 100), state: 'removed' },
  ])
})

const jars = (play: number) => ({ budgets: [{ type: 'play', amount: play }] })

// Going from 1 to 2 in a jar counts only while the total stays the same. With the total set to 9
// the same step gives false, and so does an income whose old list of jars is empty.
test.each<[string, Partial<Transaction>, Partial<Transaction>, boolean]>([
  ['other jars', jars(1), jars(2), true],
  ['another amount, which fills them anew', jars(1), { ...jars(2), amount: 9 }, false],
  ['an income that had none', { budgets: [] }, jars(2), false],
  ['an expense', { ...jars(1), type: 'EXPENSE' }, { ...jars(2), type: 'EXPENSE' }, false],
])('the jars of an income are shown after a change: %s', (_, before, after, isShown) => {
  // `type` comes first in the spread, which lets the last row turn both versions into an expense.
  const income = { type: 'INCOME' } as const
  expect(isJarSplitChanged(change({ ...income, ...before }, { ...income, ...after }))).toBe(isShown)
})

test('a group is shown who pays what, and who gets the money, only when that has changed', () => {
  const chatLabel = 'messagesReply.editedTransaction'
  // The profile and the sender stay fixed, so the results depend only on the message type and the
  // two versions.
  const tell = (messageType: MessageType, { before, after }: ReturnType<typeof change>) =>
    tellOf({ before, after }, { messageType, profileType: 'GROUP', chatLabel, isOther: false })
  const bill = { category: 'group-expense', amount: 1 }
  const sentTo = (memberId: string) => ({ category: 'send-money', recipient: { memberId } })
  const changed = { headline: 'messagesReply.changeInfoSuccess' }

  expect(tell('EDIT_TRANSACTION', change(bill, { ...bill, amount: 2 }))).toMatchObject({
    ...changed,
    hasNewShares: true,
    hasNewRecipient: false,
  })
  // Both transfers have the same category and differ only in `memberId`, which sets the recipient
  // flag and leaves the shares alone.
  expect(tell('EDIT_TRANSACTION', change(sentTo('binh'), sentTo('chi')))).toMatchObject({
    ...changed,
    hasNewShares: false,
    hasNewRecipient: true,
  })
  // The same bill is passed twice, so the headline has to come from `chatLabel`.
  expect(tell('EDIT_TRANSACTION_TAGS', change(bill, bill))).toMatchObject({
    headline: chatLabel,
    hasNewShares: false,
    hasNewRecipient: false,
  })
})
