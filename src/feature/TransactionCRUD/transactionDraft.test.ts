import type { EditTransactionType } from '@/core/navigation/routeParams'
import { splitAnew } from '@/data/transaction/splitMembers'
import { sampleTransaction } from '@/test/samples'
import { isDraftChanged, type TransactionDraft, toTransactionInput } from './transactionDraft'

const noon = new Date(2025, 4, 1, 12).getTime()
const recorded = sampleTransaction('lunch', { amount: 12.5, date: noon, tags: ['a', 'b'] })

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
])('an edit of %s with %j: changed is %s', (editTransactionType, change, isChanged) => {
  const params = { editTransactionType, transactionParams: recorded }
  expect(isDraftChanged({ ...draft, ...change }, params)).toBe(isChanged)
})

test('the server gets the split over the jars only if it was made for this amount', () => {
  const budgets = [
    { type: 'play', amount: 4.1 },
    { type: 'give', amount: 8.4 },
  ]
  const income: TransactionDraft = { ...draft, type: 'INCOME', budgets }
  expect(toTransactionInput(income, 'home')).toMatchObject({ amount: 12.5, budgets })
  expect(toTransactionInput({ ...income, value: '13' }, 'home').budgets).toEqual([])
})

test('the split of a bill goes with a new bill and with what can change it', () => {
  const members = splitAnew([{ userId: 'an' }, { userId: 'binh' }], 'an', 12.5)
  const bill: TransactionDraft = { ...draft, type: 'GROUP_EXPENSE', members }
  const sent = (mode?: EditTransactionType) => toTransactionInput(bill, 'trip', mode).splitFor
  expect(sent()).toMatchObject([
    { memberId: 'an', amount: 6.25 },
    { memberId: 'binh', amount: 6.25 },
  ])
  expect([sent('info')?.length, sent('split-bill')?.length, sent('tags')?.length]).toEqual([
    2, 2, 0,
  ])
})
