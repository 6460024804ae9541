import type { Transaction } from '@/core/types/transaction'
import { sampleTransaction } from '@/test/samples'
import { actionButtons } from './actionButtons'

const onDevice = { isGroup: false, isPaidRole: false, isOwn: true }
const inFamily = { ...onDevice, isPaidRole: true, isOwn: false }
const inGroup = { ...inFamily, isGroup: true }

const income: Partial<Transaction> = { type: 'INCOME', tags: ['salary'] }
const sent: Partial<Transaction> = { type: 'SEND_MONEY', description: '' }
const bill: Partial<Transaction> = { type: 'GROUP_EXPENSE' }

test.each([
  ['an expense', {}, onDevice, 'notTypeIncome changeCategory addTags'],
  [
    'an expense whose type was changed',
    { isChangedType: true },
    onDevice,
    'changeCategory addTags',
  ],
  ['an income on the device', income, onDevice, 'notTypeExpense changeCategory changeTags'],
  [
    'an income that fills jars',
    income,
    inFamily,
    'notTypeExpense viewCurrentBudget changeCategory changeTags changeJarBudgeting',
  ],
  ['your bill', bill, { ...inGroup, isOwn: true }, 'changeInfo addTags changeMember'],
  ["another member's bill", bill, inGroup, 'addTags'],
  ['money that you sent', sent, { ...inGroup, isOwn: true }, 'addNote addTags'],
])('the card of %s offers what can be changed in it', (_, changes, place, expected) => {
  const offered = actionButtons(sampleTransaction('1', changes), place)
  expect(offered.map(({ label }) => label.replace('messagesReply.', '')).join(' ')).toBe(expected)
})
