import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { COLORS } from '@/core/constants'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { ReportBar } from '@/data/report/calculateTransactionReport'
import { Chart } from './Chart'

beforeAll(() => TranslateService.apply('en'))

const bar = (name: string, value: number): ReportBar => ({
  name,
  value,
  frontColor: COLORS.DANGER20,
})

test('a pressed bar tells its amount, and one of nothing cannot be pressed', async () => {
  const data = [bar('Monday', 1500), bar('Monday', 0), bar('Tuesday', 2), bar('Tuesday', 2e9)]
  await render(<Chart.BarPairChart data={data} maxValue={2e9} periodKey="this-week" />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  expect(screen.getAllByRole('button')).toHaveLength(3)

  await fireEvent(screen.getByRole('button', { name: /^Monday, Expense: 1,500/ }), 'pressIn')
  expect(screen.getByText('1.5K')).toBeVisible()
  await fireEvent.press(screen.getByRole('button', { name: /^Tuesday, Income/ }))
  expect(screen.getByText('2B')).toBeVisible()
  expect(screen.queryByText('1.5K')).toBeNull()
})

test('of figures that change quickly only the last ones are revealed, and read out at once', async () => {
  jest.useFakeTimers()
  const pie = (x: string) => (
    <Provider store={store}>
      <Chart.PieChart showLabel data={x ? [{ x, y: 100, amount: 5 }] : []} onPress={() => {}} />
    </Provider>
  )
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time))
  await render(pie('play'))
  await wait(1000)
  await screen.rerender(pie('give'))
  expect(screen.getByRole('image', { name: /^Give 100%: 5/ })).toBeVisible()
  await wait(1000)
  expect(screen.queryByText('100%')).toBeNull()
  await wait(500)
  await wait(1100)
  expect(screen.getByText('100%')).toBeVisible()
  jest.useRealTimers()
})
