/*
 * Checks how one bill or transfer is summarised from the viewpoint of a single member. Each table
 * row holds a title, the fields that make up the transaction, the expected part of the summary and
 * the expected ids of the other members. One test body runs them all with 'an' as the user, so a
 * case changes its meaning by giving 'an' another role, not by changing the user.
 */
import type { Transaction } from '@/core/types/transaction'
import { createSampleTransaction } from '@/test/samples'
import { getGroupTransactionSummary } from './getGroupTransactionSummary'

const createShare = (memberId: string, amount: number) => ({ memberId, amount })
const bill = { type: 'GROUP_EXPENSE', category: 'group-expense', amount: 100.1 } as const
const sentMoney = { type: 'SEND_MONEY', category: 'send-money', amount: 20 } as const
/**
 * The shares add up to the bill: 33.4 + 33.4 + 33.3 = 100.1. If 'an' paid, the others owe 100.1 -
 * 33.4 = 66.7.
 */
const equalShares = [createShare('an', 33.4), createShare('binh', 33.4), createShare('chi', 33.3)]

test.each<[string, Partial<Transaction>, object, string[]]>([
  [
    'a bill that the user paid for three members',
    { ...bill, paidBy: createShare('an', 33.4), splitFor: equalShares },
    { kind: 'self-paid', amount: 33.4, secondAmount: 66.7, caption: 'filter.paidFor' },
    ['binh', 'chi'],
  ],
  [
    'a bill that another member paid, with a share for the user',
    { ...bill, paidBy: createShare('binh', 33.4), splitFor: equalShares },
    { kind: 'other-paid', amount: 33.4, secondAmount: 100.1, caption: 'filter.paidBy' },
    ['binh'],
  ],
  [
    'a bill without a share for the user',
    {
      ...bill,
      paidBy: createShare('binh', 50),
      splitFor: [createShare('binh', 50), createShare('chi', 50.1)],
    },
    { kind: 'other-paid', amount: 0, secondAmount: 100.1 },
    ['binh'],
  ],
  [
    'a bill that is only for the user',
    { ...bill, paidBy: createShare('an', 100.1), splitFor: [createShare('an', 100.1)] },
    { kind: 'self-paid', amount: 100.1, secondAmount: undefined, splitBetween: 1 },
    [],
  ],
  [
    'money that the user sent',
    { ...sentMoney, sendBy: createShare('an', 20), recipient: createShare('binh', 20) },
    { kind: 'send-money', amount: 20, caption: 'filter.sentTo' },
    ['binh'],
  ],
  [
    'money that the user received',
    { ...sentMoney, sendBy: createShare('chi', 20), recipient: createShare('an', 20) },
    { kind: 'received-money', amount: 20, caption: 'filter.receivedFrom' },
    ['chi'],
  ],
])('summarises %s', (_, transaction, expected, others) => {
  const summary = getGroupTransactionSummary(createSampleTransaction('1', transaction), 'an')
  expect(summary).toMatchObject(expected)
  // Compares ids in order, so the other members must keep the order of `splitFor`. The optional
  // chaining is needed because `others` may contain null or undefined.
  expect(summary.others.map((member) => member?.memberId)).toEqual(others)
})
