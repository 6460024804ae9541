/*
 * Checks how stored edits become history rows: how they are split, how their types are spelled and
 * when jars are left out.
 */
import type { EditDetail } from '@/core/types/transaction'
import { createHistoryRows } from './createHistoryRows'

/**
 * Without a detail, the edit has null, as a stored edit may.
 */
const edit = (type: string, editDetail: EditDetail | null = null) => ({
  type,
  editDetail,
  transactionId: 'lunch',
  createdAt: 0,
})

const share = { memberId: 'an', amount: 5 }
const splitFor = { before: [share], after: [] }
const info = { before: { amount: 1 }, after: { amount: 2 } }

// The five edits give 2 + 0 + 1 + 1 + 1 rows. The null `paidBy` gets no row, and neither does an
// edit of several fields without details.
test('creates a row for each part of an edit, and accepts both spellings of a split', () => {
  const rows = createHistoryRows(
    [
      edit('multi-fields', { splitFor, paidBy: null, info }),
      edit('multi-fields'),
      edit('splitFor', { splitFor }),
      edit('split-for', { splitFor }),
      edit('new'),
    ],
    'GROUP_EXPENSE',
  )
  expect(rows.map(({ type, editDetail }) => [type, editDetail])).toEqual([
    ['split-for', { splitFor }],
    ['info', { info }],
    ['split-for', { splitFor }],
    ['split-for', { splitFor }],
    ['new', null],
  ])
})

// Both edits remain for an income, but only the type change for an expense.
test('leaves out the jars if the transaction has become an expense', () => {
  const edits = [edit('transaction-type'), edit('jar-budgeting', { jarBudgeting: [] })]
  expect(createHistoryRows(edits, 'INCOME')).toHaveLength(2)
  expect(createHistoryRows(edits, 'EXPENSE')).toHaveLength(1)
})
