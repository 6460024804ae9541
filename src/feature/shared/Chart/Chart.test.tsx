/*
 * Tests the bar chart and the pie chart through what a user sees or hears: buttons, texts and
 * accessibility labels. The bar test selects bars by touch and by a completed press. The pie test
 * moves fake timers through the delay and the opening animation.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { COLORS } from '@/core/constants'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { ReportBar } from '@/data/report/calculateTransactionReport'
import { Chart } from './Chart'

beforeAll(() => TranslateService.apply('en'))

/**
 * Sets no `label`, so the chart draws no text under the bars.
 */
const bar = (name: string, value: number): ReportBar => ({
  name,
  value,
  frontColor: COLORS.DANGER20,
})

test('shows the amount of a pressed bar, and ignores bars without an amount', async () => {
  // Expense and income alternate, so the second entry is the income of Monday. Its zero gets no
  // button, which leaves 3 of 4.
  const data = [bar('Monday', 1500), bar('Monday', 0), bar('Tuesday', 2), bar('Tuesday', 2e9)]
  await render(<Chart.BarPairChart data={data} maxValue={2e9} periodKey="this-week" />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  expect(screen.getAllByRole('button')).toHaveLength(3)

  // `pressIn` stands for a finger; the `press` further down takes the other path, that of
  // keyboards and screen readers.
  await fireEvent(screen.getByRole('button', { name: /^Monday, Expense: 1,500/ }), 'pressIn')
  expect(screen.getByText('1.5K')).toBeVisible()
  await fireEvent.press(screen.getByRole('button', { name: /^Tuesday, Income/ }))
  expect(screen.getByText('2B')).toBeVisible()
  expect(screen.queryByText('1.5K')).toBeNull()
})

test('shows only the last of several quick changes, but updates the accessibility label at once', async () => {
  jest.useFakeTimers()
  const renderPie = (x: string) => (
    <Provider store={store}>
      <Chart.PieChart showLabel data={x ? [{ x, y: 100, amount: 5 }] : []} onPress={() => {}} />
    </Provider>
  )
  const advanceTime = (time: number) => act(() => jest.advanceTimersByTime(time))
  await render(renderPie('play'))
  await advanceTime(1000)
  await screen.rerender(renderPie('give'))
  expect(screen.getByRole('image', { name: /^Give 100%: 5/ })).toBeVisible()
  // 1,000 ms is less than the delay of 1,500 ms, so no percentage is visible yet.
  await advanceTime(1000)
  expect(screen.queryByText('100%')).toBeNull()
  // Completes the 1,500 ms. The next 1,100 ms cover the sweep of 1,000 ms, after which the labels
  // appear.
  await advanceTime(500)
  await advanceTime(1100)
  expect(screen.getByText('100%')).toBeVisible()
  jest.useRealTimers()
})
