/*
 * Checks that deleting or editing a transaction changes exactly the cards that refer to it. Small
 * factories build one card per payload shape: a list, a card with new values and a warning. Each
 * test passes an array through a formatter and compares the whole result, so cards that should
 * stay untouched are checked too.
 */
import type { ChatMessage, MessageOf } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import { createSampleMessage, createSampleTransaction } from '@/test/samples'
import { formattedMessagesDeleted, formattedMessagesEdited } from './chatMessages'

const deletedMarks = { isDisabled: true, isDeleted: true }

const createListCard = (...transactions: Transaction[]): ChatMessage => ({
  ...createSampleMessage('list'),
  type: 'LIST_EXPENSE',
  payload: {
    transactionTitle: 'chat.expenseHistory',
    transactionType: 'EXPENSE',
    transactionGroups: { transactions, totalExpense: 2 },
  },
})
/**
 * The payload refers to transaction "a" twice. The match in `newValue` is handled first, so an
 * edit flags the entry and keeps the rest of the payload, instead of replacing it with
 * `disableAction`.
 */
const createEditCard = (...newValue: Transaction[]): ChatMessage => ({
  ...createSampleMessage('shown'),
  type: 'EDIT_TRANSACTION',
  payload: { newValue, transactionId: 'a' },
})
const createWarningCard = (payload: MessageOf<'LOW_BUDGET_WARNING'>['payload']): ChatMessage => ({
  ...createSampleMessage('warning'),
  type: 'LOW_BUDGET_WARNING',
  payload,
})

it('marks a deleted transaction on every card that shows it', () => {
  // Parsing JSON gets entries past the type checker that are not transactions. A string and null
  // both have no `_id`, so they match nothing and the card comes back as it was.
  const texts: ChatMessage = JSON.parse('{"_id":"texts","payload":{"newValue":["a",null]}}')
  const before = [
    createListCard(createSampleTransaction('a'), createSampleTransaction('b')),
    createEditCard(createSampleTransaction('a')),
    texts,
  ]
  // A deep copy taken beforehand shows that the formatter builds new objects and leaves its input
  // alone.
  const copy = structuredClone(before)
  expect(formattedMessagesDeleted(before, { _id: 'a' })).toEqual([
    createListCard(createSampleTransaction('a', deletedMarks), createSampleTransaction('b')),
    createEditCard(createSampleTransaction('a', deletedMarks)),
    texts,
  ])
  expect(before).toEqual(copy)
})

// An edit has a different effect on each kind of card: the list entry is also marked as deleted,
// the edit card is only disabled, and the warning loses its whole payload, including
// `transactionId`.
it('disables the cards of an edited transaction', () => {
  const other = createWarningCard({ transactionId: 'b' })
  expect(
    formattedMessagesEdited({
      messages: [
        createListCard(createSampleTransaction('a')),
        createEditCard(createSampleTransaction('a')),
        createWarningCard({ transactionId: 'a' }),
        other,
      ],
      transactionId: 'a',
    }),
  ).toEqual([
    createListCard(createSampleTransaction('a', deletedMarks)),
    createEditCard(createSampleTransaction('a', { isDisabled: true })),
    createWarningCard({ disableAction: true }),
    other,
  ])
})

// Without the check for `isDisabled`, this entry would also get `isDeleted`.
it('does not change an entry that an earlier edit has disabled', () => {
  const before = [
    createListCard(createSampleTransaction('a', { isDisabled: true })),
    createSampleMessage('plain'),
  ]
  expect(formattedMessagesEdited({ messages: before, transactionId: 'a' })).toEqual(before)
})
