/*
 * Renders the totals with and without data, and checks the text on screen for the loading state
 * and for the rounding rule.
 */
import { render, screen } from '@testing-library/react-native'
import { Providers } from '@/test/Providers'
import { OverviewTotal } from './OverviewTotal'

// Without the animation, the totals do not count up.
jest.mock('@/core/platform/reducedMotion', () => ({ isMotionReduced: true }))

// Waiting for the label first proves that the tiles are drawn, so the missing digits mean
// something. Afterwards two zeros are expected: the given expense, and the income, which falls
// back to 0 because it is absent.
test('shows no amounts while the totals are loading', async () => {
  const draw = (totals?: object) => (
    <OverviewTotal totals={totals} isGroup={false} onShowReportDetail={() => {}} />
  )
  const { rerender } = await render(draw(), { wrapper: Providers })
  await screen.findByText('Total Expense')
  expect(screen.queryByText(/\d/)).toBeNull()
  await rerender(draw({ totalExpense: 0 }))
  expect(screen.getAllByText(/^0/)).toHaveLength(2)
})

// The patterns fix only the start of the text, so anything may follow the number.
test("shows the exact debts of a group, and rounds a family's expenses up", async () => {
  const draw = (isGroup: boolean) => (
    <OverviewTotal
      totals={{ totalDebt: 93.54, totalExpense: 93.54 }}
      isGroup={isGroup}
      onShowReportDetail={() => {}}
    />
  )
  const { rerender } = await render(draw(true), { wrapper: Providers })
  await screen.findByText(/^93\.54/)
  await rerender(draw(false))
  await screen.findByText(/^94/)
})
