/*
 * Draws the same left total twice in one tree, first as a group's and then as a family's, and
 * waits for the text of each.
 */
import { render, screen } from '@testing-library/react-native'
import { Providers } from '@/test/Providers'
import { Overview } from './Overview'

// Without the animation, the totals do not count up.
jest.mock('@/core/platform/reducedMotion', () => ({ isMotionReduced: true }))

test("shows the exact debts of a group, and rounds a family's expenses up", async () => {
  // The budget and the right total are 0, so neither pattern below can match them by accident.
  const draw = (isGroup: boolean) => (
    <Overview
      isGroup={isGroup}
      totalBudget={0}
      leftTotal={93.54}
      rightTotal={0}
      isReady
      hasFailed={false}
      onPressTotalBudgetInfo={() => {}}
      onShowReportDetail={() => {}}
    />
  )
  const { rerender } = await render(draw(true), { wrapper: Providers })
  // Anchored only at the start, so a currency unit may follow the number.
  await screen.findByText(/^93\.54/)
  await rerender(draw(false))
  await screen.findByText(/^94/)
})
