/*
 * Tests `useJarBudgeting` with the app's own store and query client, while the server client and
 * the toasts are mocked. `mockProposal` sets what the server answers, `open` renders the hook as a
 * hidden step, and its helpers show the step and type keys. Most results are read from the last
 * `getBudgets` call, which is what the form would receive.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { showToast } from '@/components/ToastMessage/showToast'
import { client } from '@/core/server/client'
import { queryClient } from '@/core/server/queryClient'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { useJarBudgeting } from './useJarBudgeting'

// Jest lifts these calls above the imports, so the hook receives the mocks.
jest.mock('@/core/server/client')
jest.mock('@/components/ToastMessage/showToast')

const request = jest.mocked(client.request)
const getBudgets = jest.fn()
const setFooterButtonStatus = jest.fn()

/**
 * The answer stays until the next call replaces it. Calling it again in a test plays a change on
 * the server.
 */
const mockProposal = (play: number, give: number, initialAmount = 0) =>
  request.mockResolvedValue({
    incomeJarBudgeting: [
      { type: 'play', initialAmount, addAmount: play },
      { type: 'give', initialAmount, addAmount: give },
    ],
  })

/**
 * The step starts hidden, so nothing is requested until a test calls `show(true)`.
 */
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
    // Selecting and typing need separate `act` calls, because `typeNumericKeyboard` uses the
    // `selectedJar` of its own render. The keys can share one call, since each builds on the parts
    // left by the key before.
    async type(jar: string, keys: string) {
      await act(async () => result.current.onTouchInput(jar))
      await act(async () => [...keys].forEach(result.current.typeNumericKeyboard))
    },
  }
}

/** Returns the amounts and the error that the form received last. */
const getLastResult = () => {
  const [budgets, error] = getBudgets.mock.lastCall ?? []
  return [budgets.map(({ amount }: { amount: number }) => amount), error]
}

// Clearing the mocks keeps their answers, so each test sets its own proposal. Clearing the query
// client stops a proposal from leaking into the next test.
beforeEach(() => {
  jest.clearAllMocks()
  queryClient.clear()
})

test('starts with the proposed split, keeps edits from both layouts, and starts again on the next visit', async () => {
  mockProposal(900, 100)
  const { step, show, settles, type } = await open()
  expect(request).not.toHaveBeenCalled()
  // Without a proposal there are no parts, so the total of 0 is below the income of 1000.
  expect(getLastResult()).toEqual([[], 'LOWER_THAN_INCOME'])
  await show(true)
  await settles('success')
  expect(getLastResult()).toEqual([[900, 100], null])

  // Three deletions empty "100" before "200" is typed. The total is then 900 + 200 = 1100, which
  // is more than 1000.
  await type('give', '⌫⌫⌫200')
  expect(getLastResult()).toEqual([[900, 200], 'MORE_THAN_INCOME'])
  await act(async () => step().onSwitchLayout('TABLE'))
  expect(setFooterButtonStatus).toHaveBeenLastCalledWith('SHOW')
  expect(step().parts.map(({ add }) => Number(add))).toEqual([900, 200])
  await type('play', '⌫⌫⌫800')
  await act(async () => step().onSwitchLayout('CARD'))
  expect(getLastResult()).toEqual([[800, 200], null])

  // Hiding and showing the step discards the edits, so the proposed 900 and 100 return.
  await show(false)
  await show(true)
  expect(getLastResult()).toEqual([[900, 100], null])
})

test('keeps a typed amount when the jar’s balance changes', async () => {
  mockProposal(900, 100)
  const { step, show, settles, type } = await open()
  await show(true)
  await settles('success')
  await show(false)
  mockProposal(500, 500, 70)
  await show(true)
  // The key is pressed before the delayed reload, so it shortens the old 900 to 90 and not the new
  // 500 to 50.
  await type('play', '⌫')
  await waitFor(() => expect(step().parts[0]).toMatchObject({ before: 70, add: '90' }))
})

test('shows the new balances when another member records something, and keeps typed amounts', async () => {
  mockProposal(900, 100)
  const { step, show, settles, type } = await open()
  await show(true)
  await settles('success')
  await type('play', '⌫')
  mockProposal(900, 100, 70)
  // Raises the change count in the store, which makes the visible step reload its balances.
  await act(async () => store.dispatch(onChangeTransaction(true)))
  // The reload waits a second after the change, which is as long as `waitFor` waits by default.
  // Hence the longer timeout.
  await waitFor(() => expect(step().parts[0]).toMatchObject({ before: 70, add: '90' }), {
    timeout: 3000,
  })
})

test('requests a new proposal for another income, and again after a failure', async () => {
  jest.spyOn(console, 'log').mockReturnValue()
  mockProposal(900, 100)
  const { step, show, settles } = await open()
  await show(true)
  await settles('success')

  request.mockRejectedValue(new Error('offline'))
  // The proposal for 1000 must not be reused for an income of 50, so the split is empty until a
  // new one loads.
  await show(false, 50)
  expect(getLastResult()).toEqual([[], 'LOWER_THAN_INCOME'])
  await show(true, 50)
  await settles('error')
  expect(showToast).toHaveBeenCalledTimes(1)
  mockProposal(45, 5)
  // A reset also serves as the retry after a failure. The new parts fit: 45 + 5 = 50.
  await act(async () => step().onReset())
  await settles('success')
  expect(getLastResult()).toEqual([[45, 5], null])
})
