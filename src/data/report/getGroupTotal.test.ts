/*
 * Checks the totals of a group report and the order and shares of its members.
 */
import type { TransactionReport } from '@/core/types/report'
import { getGroupTotal } from './getGroupTotal'

/**
 * The ids are strings, so '10' sorts before '9'. Adding 0.1 and 0.2 directly would give
 * 0.30000000000000004.
 */
const report: TransactionReport = {
  expense: { totalAmount: 7 },
  paidBy: [
    { _id: 'b', amount: 0.2 },
    { _id: '10', amount: 0 },
    { _id: '9', amount: 0.1 },
  ],
  reportFilter: [
    { _id: 'b', debt: 1, receivable: 0 },
    { _id: 'a', debt: 0, receivable: 5 },
    { _id: '9', debt: 2, receivable: 0 },
  ],
}

// For TOTAL_DEBT, member a owes 0 and is dropped, and 2 of 3 gives 66.67%.
test.each([
  ['TOTAL_DEBT', 'b', 3, '9 66.67%, b 33.33%'],
  ['TOTAL_RECEIVABLE', 'b', 5, 'a 100%'],
  ['TOTAL_EXPENSE', 'b', 7, ''],
  ['TOTAL_PAID_BY_YOU', 'b', 0.3, 'b 66.67%, 10 0%, 9 33.33%'],
  ['TOTAL_PAID_BY_YOU', 'x', 0.3, '10 0%, 9 33.33%, b 66.67%'],
  ['TOTAL_MONEY_SENT', 'b', 0, ''],
] as const)('calculates %s for %s as %d, with the shares "%s"', (type, userId, amount, parts) => {
  const { totalAmount, members } = getGroupTotal(report, type, userId)
  expect(totalAmount).toBe(amount)
  expect(members.map(({ _id, percentAmount }) => `${_id} ${percentAmount}%`).join(', ')).toBe(parts)
})
