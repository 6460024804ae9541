/*
 * Runs `groupPart` on bills and transfers, seen by the member 'an'. The table covers both sides of
 * a bill, a bill without a share for 'an', a bill for 'an' alone, and both directions of a
 * transfer. Amounts and captions are matched separately from the ids of the other members.
 */
import type { Transaction } from '@/core/types/transaction'
import { sampleTransaction } from '@/test/samples'
import { groupPart } from './groupPart'

const share = (memberId: string, amount: number) => ({ memberId, amount })
const bill = { type: 'GROUP_EXPENSE', category: 'group-expense', amount: 100.1 } as const
const sent = { type: 'SEND_MONEY', category: 'send-money', amount: 20 } as const
/**
 * Sums to 100.1, the amount of `bill`. Changing one share means changing the expected 33.4 and
 * 66.7 too.
 */
const all = [share('an', 33.4), share('binh', 33.4), share('chi', 33.3)]

test.each<[string, Partial<Transaction>, object, string[]]>([
  [
    'a bill that you paid for three',
    { ...bill, paidBy: share('an', 33.4), splitFor: all },
    { kind: 'self-paid', amount: 33.4, secondAmount: 66.7, caption: 'filter.paidFor' },
    ['binh', 'chi'],
  ],
  [
    'a bill that somebody paid, with your share',
    { ...bill, paidBy: share('binh', 33.4), splitFor: all },
    { kind: 'other-paid', amount: 33.4, secondAmount: 100.1, caption: 'filter.paidBy' },
    ['binh'],
  ],
  [
    'a bill that is none of yours',
    { ...bill, paidBy: share('binh', 50), splitFor: [share('binh', 50), share('chi', 50.1)] },
    { kind: 'other-paid', amount: 0, secondAmount: 100.1 },
    ['binh'],
  ],
  [
    'a bill for yourself',
    { ...bill, paidBy: share('an', 100.1), splitFor: [share('an', 100.1)] },
    { kind: 'self-paid', amount: 100.1, secondAmount: undefined, splitBetween: 1 },
    [],
  ],
  [
    'money that you sent',
    { ...sent, sendBy: share('an', 20), recipient: share('binh', 20) },
    { kind: 'send-money', amount: 20, caption: 'filter.sentTo' },
    ['binh'],
  ],
  [
    'money that you received',
    { ...sent, sendBy: share('chi', 20), recipient: share('an', 20) },
    { kind: 'received-money', amount: 20, caption: 'filter.receivedFrom' },
    ['chi'],
  ],
])('%s', (_, transaction, expected, others) => {
  const part = groupPart(sampleTransaction('1', transaction), 'an')
  // Matches only the listed properties, which is why a case can leave out `caption` or
  // `splitBetween`.
  expect(part).toMatchObject(expected)
  expect(part.others.map((member) => member?.memberId)).toEqual(others)
})
