import { render, screen } from '@testing-library/react-native'
import { Providers } from '@/test/Providers'
import { OverviewTotal } from './OverviewTotal'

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
