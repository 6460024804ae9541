/*
 * Checks when a draft counts as changed and which of its values are sent. `recorded` is the
 * transaction as the form has read it, and `draft` holds the same values as form contents, so each
 * case overrides only what it is about. The last test passes drafts through `toTransactionEdit`
 * and `findTransactionChanges` together.
 */
import type { EditTransactionType } from '@/core/navigation/routeParams'
import type { Transaction } from '@/core/types/transaction'
import { findTransactionChanges } from '@/data/transaction/findTransactionChanges'
import { createEvenSplit } from '@/data/transaction/splitMembers'
import { createSampleTransaction } from '@/test/samples'
import {
  hasChangesToSave,
  type TransactionDraft,
  toTransactionEdit,
  toTransactionInput,
} from './transactionDraft'

/**
 * Months count from 0, so this is noon on 1 May. Midnight of the same day is no change of date,
 * but midnight of 2 May is.
 */
const noon = new Date(2025, 4, 1, 12).getTime()
const recorded = createSampleTransaction('lunch', { amount: 12.5, date: noon, tags: ['a', 'b'] })

const draft: TransactionDraft = {
  type: 'EXPENSE',
  value: '12.5',
  currency: 'VND',
  note: 'Phở',
  createdAt: noon,
  category: 'necessities',
  tags: ['a', 'b'],
  budgets: [],
  members: [],
}

// A form checks only its own fields, so an info edit ignores missing tags. The order of tags does
// not matter, and a split always counts as changed.
test.each<[EditTransactionType, Partial<TransactionDraft>, boolean]>([
  ['info', {}, false],
  ['info', { createdAt: new Date(2025, 4, 1) }, false],
  ['info', { createdAt: new Date(2025, 4, 2) }, true],
  ['info', { value: '12.50' }, true],
  ['info', { currency: 'USD' }, true],
  ['info', { note: 'Phở ' }, true],
  ['info', { tags: [] }, false],
  ['category', { category: 'play' }, true],
  ['category', { note: '' }, false],
  ['tags', { tags: ['b', 'a'] }, false],
  ['tags', { tags: ['a'] }, true],
  ['split-bill', {}, true],
])('detects changes in an edit of %s with %j: %s', (editTransactionType, change, isChanged) => {
  const params = { editTransactionType, transactionParams: recorded }
  expect(hasChangesToSave({ ...draft, ...change }, params)).toBe(isChanged)
})

test('sends the split between jars only if it matches the amount', () => {
  const budgets = [
    { type: 'play', amount: 4.1 },
    { type: 'give', amount: 8.4 },
  ]
  // The jars add up to 4.1 + 8.4 = 12.5, which matches the draft but not an amount of 13.
  const income: TransactionDraft = { ...draft, type: 'INCOME', budgets }
  expect(toTransactionInput(income, 'home')).toMatchObject({ amount: 12.5, budgets })
  expect(toTransactionInput({ ...income, value: '13' }, 'home').budgets).toEqual([])
})

test('sends only the fields that the user has changed', () => {
  const sent = (
    editTransactionType: EditTransactionType,
    change: Partial<TransactionDraft>,
    read: Partial<Transaction> = {},
  ) => {
    // `read` overrides what the form has read, for cases that need a recorded split or recipient.
    const transactionParams = { ...recorded, ...read }
    const edit = toTransactionEdit({ ...draft, ...change }, 'home', {
      editTransactionType,
      transactionParams,
    })
    return findTransactionChanges(edit)
  }
  // The category is left out because the form for tags does not show it.
  expect(sent('tags', { tags: ['a'], category: 'play' })).toEqual({ 'tag b': false })
  expect(sent('info', { note: 'Bún' })).toEqual({ description: 'Bún' })

  const members = createEvenSplit([{ userId: 'an' }, { userId: 'binh' }], 'an', 12.5)
  const bill: Partial<TransactionDraft> = { type: 'GROUP_EXPENSE', members }
  const splitFor = [
    { memberId: 'an', amount: 6.25 },
    { memberId: 'binh', amount: 6.25 },
  ]
  expect(sent('split-bill', bill)).toMatchObject({ splitFor })
  // The same shares in another order are no change.
  expect(sent('split-bill', bill, { splitFor: [...splitFor].reverse() })).toEqual({})
  // Typing the amount again opens the split, whose shares are then sent even if unchanged.
  expect(sent('info', { ...bill, value: '12.50' })).toMatchObject({ splitFor })
  // With the amount untouched, the info form has not shown the split, so it is not sent.
  expect(sent('info', { ...bill, note: 'Bún' })).not.toHaveProperty('splitFor')

  const recipientAfter = (userId: string) => {
    const change = { type: 'SEND_MONEY', note: 'Taxi', memberSendTo: { userId } } as const
    return sent('send-money', change, { recipient: { memberId: 'binh' } }).recipient?.memberId
  }
  // Choosing Binh again sends no recipient, even though the note has changed.
  expect(['binh', 'chi'].map(recipientAfter)).toEqual([undefined, 'chi'])
})
