import { act, renderHook, waitFor } from '@testing-library/react-native'
import { showToast } from '@/components/ToastMessage/showToast'
import { client } from '@/core/server/client'
import { queryClient } from '@/core/server/queryClient'
import { Providers } from '@/test/Providers'
import { useJarBudgeting } from './useJarBudgeting'

jest.mock('@/core/server/client')
jest.mock('@/components/ToastMessage/showToast')

const request = jest.mocked(client.request)
const getBudgets = jest.fn()
const setFooterButtonStatus = jest.fn()

const propose = (play: number, give: number, initialAmount = 0) =>
  request.mockResolvedValue({
    incomeJarBudgeting: [
      { type: 'play', initialAmount, addAmount: play },
      { type: 'give', initialAmount, addAmount: give },
    ],
  })

async function open(amount = 1000) {
  const { result, rerender } = await renderHook(
    (income: { amount: number; isLoadBudget: boolean }) =>
      useJarBudgeting({ ...income, currencyCode: 'USD', getBudgets, setFooterButtonStatus }),
    { wrapper: Providers, initialProps: { amount, isLoadBudget: false } },
  )
  await waitFor(() => expect(result.current).not.toBeNull())
  return {
    step: () => result.current,
    show: (isLoadBudget: boolean, income = amount) => rerender({ amount: income, isLoadBudget }),
    settles: (status: string) => waitFor(() => expect(result.current.status).toBe(status)),
    async type(jar: string, keys: string) {
      await act(async () => result.current.onTouchInput(jar))
      await act(async () => [...keys].forEach(result.current.typeNumericKeyboard))
    },
  }
}

/** What the form would send, and what keeps it from doing so. */
const handedBack = () => {
  const [budgets, error] = getBudgets.mock.lastCall ?? []
  return [budgets.map(({ amount }: { amount: number }) => amount), error]
}

beforeEach(() => {
  jest.clearAllMocks()
  queryClient.clear()
})

test('an income is split as proposed, then as typed in either layout, and each visit starts anew', async () => {
  propose(900, 100)
  const { step, show, settles, type } = await open()
  expect(request).not.toHaveBeenCalled()
  expect(handedBack()).toEqual([[], 'LOWER_THAN_INCOME'])
  await show(true)
  await settles('success')
  expect(handedBack()).toEqual([[900, 100], null])

  await type('give', '⌫⌫⌫200')
  expect(handedBack()).toEqual([[900, 200], 'MORE_THAN_INCOME'])
  await act(async () => step().onSwitchLayout('TABLE'))
  expect(setFooterButtonStatus).toHaveBeenLastCalledWith('SHOW')
  expect(step().parts.map(({ add }) => Number(add))).toEqual([900, 200])
  await type('play', '⌫⌫⌫800')
  await act(async () => step().onSwitchLayout('CARD'))
  expect(handedBack()).toEqual([[800, 200], null])

  await show(false)
  await show(true)
  expect(handedBack()).toEqual([[900, 100], null])
})

test('what was typed stays when the jars turn out to hold something else', async () => {
  propose(900, 100)
  const { step, show, settles, type } = await open()
  await show(true)
  await settles('success')
  await show(false)
  propose(500, 500, 70)
  await show(true)
  await type('play', '⌫')
  await waitFor(() => expect(step().parts[0]).toMatchObject({ before: 70, add: '90' }))
})

test('another income waits for its own proposal, and a failed one can be asked for again', async () => {
  jest.spyOn(console, 'log').mockReturnValue()
  propose(900, 100)
  const { step, show, settles } = await open()
  await show(true)
  await settles('success')

  request.mockRejectedValue(new Error('offline'))
  await show(false, 50)
  expect(handedBack()).toEqual([[], 'LOWER_THAN_INCOME'])
  await show(true, 50)
  await settles('error')
  expect(showToast).toHaveBeenCalledTimes(1)
  propose(45, 5)
  await act(async () => step().onReset())
  await settles('success')
  expect(handedBack()).toEqual([[45, 5], null])
})
