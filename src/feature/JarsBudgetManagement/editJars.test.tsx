/*
 * Tests the hooks behind the jar settings with the real store and a test double of the server:
 * typing, saving, discarding, failed requests, lost answers and changes made meanwhile. `open`
 * renders a hook, waits for its jars and returns helpers that press a jar and type on its keypad.
 * Most tests then save, close the hook and open it again to compare the amounts. The family is set
 * up once, so what one test saves is still there for the next.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { showToast } from '@/components/ToastMessage/showToast'
import type { JarType } from '@/core/constants/categories'
import { client } from '@/core/server/client'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { store } from '@/core/store/store'
import { CREATE_TRANSACTION } from '@/data/transaction/documents'
import { useIncomeAutoSplit } from '@/feature/IncomeAutoSplit/useIncomeAutoSplit'
import { useLowBudgetWarning } from '@/feature/LowBudgetWarning/useLowBudgetWarning'
import { Providers } from '@/test/Providers'
import { setUpFamily } from '@/test/setUpFamily'
import { useJarsBudgetManagement } from './useJarsBudgetManagement'

// Replaces the toast, so that the tests can check its calls.
jest.mock('@/components/ToastMessage/showToast')
jest.mock('@/core/navigation/navigationRef')
// The tests import the same `client` as the hooks, so a spy on `client.request` also catches the
// requests that the hooks send.
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Reports the screen as focused at all times. The rest of the library stays real.
  useIsFocused: () => true,
}))
jest.mock('@/data/notification/useNotifications', () => ({
  useNotifications: () => ({ batteryOptimizationEnabled: async () => {} }),
}))

/**
 * The members for the keypad are optional, so that `open` also accepts a hook without a keypad.
 * This is why `type` calls them with `?.`.
 */
type Screen = Pick<ReturnType<typeof useJarsBudgetManagement>, 'budgetJarsData'> &
  Partial<Pick<ReturnType<typeof useLowBudgetWarning>, 'onPressInput' | 'keypad'>>

/**
 * Resolves only when all six jars are loaded, so that a test can read amounts at once. A missing
 * jar makes the test fail here.
 */
async function open<State extends Screen>(useScreen: () => State) {
  const { result, unmount } = await renderHook(useScreen, { wrapper: Providers })
  await waitFor(() => expect(result.current?.budgetJarsData).toHaveLength(6))
  // Reads `result.current` on each call and so finds the jar as it was last rendered.
  const find = (type: JarType) => {
    const jar = result.current.budgetJarsData?.find((one) => one.type === type)
    if (!jar) throw new Error(`There is no jar ${type}`)
    return jar
  }
  return {
    find,
    unmount,
    // A getter, because each render replaces `result.current`. A plain property would keep the
    // state of the first render.
    get now() {
      return result.current
    },
    // The first `act` opens the keypad and has to finish before the second, because `keypad` is
    // undefined until the hook has rendered again. All keys are then pressed within one `act`,
    // without a render in between, so each key has to build on the one before it and not on the
    // rendered text.
    async type(type: JarType, keys: string) {
      await act(async () => result.current.onPressInput?.(find(type)))
      await act(async () => {
        for (const key of keys) result.current.keypad?.onKeyChange(key)
      })
    },
  }
}

beforeAll(setUpFamily)

test('saves all typed amounts on "Done", and discards them on a press outside', async () => {
  const screen = await open(useJarsBudgetManagement)
  const requests = jest.spyOn(client, 'request')
  // Opens the keypad without typing. "Done" then has no change to save and must not send a
  // request.
  await screen.type('play', '')
  await act(async () => screen.now.keypad?.onPressDone())
  expect(requests).not.toHaveBeenCalled()

  // A third decimal is ignored: 12.345 stays 12.34, and with the 7 for the other jar the total is
  // 19.34.
  await screen.type('play', '12.345')
  await screen.type('give', '7')
  expect(screen.now.totalBudget).toBe(19.34)
  // A single press outside discards the amounts of both jars, not only the one typed last.
  await act(async () => screen.now.onBlur())
  expect([screen.now.totalBudget, screen.now.keypad]).toEqual([0, undefined])

  await screen.type('play', '12.34')
  await screen.type('give', '7')
  await act(async () => screen.now.keypad?.onPressDone())
  await screen.unmount()
  const again = await open(useJarsBudgetManagement)
  expect([again.find('play').amount, again.find('give').amount]).toEqual([12.34, 7])
  await again.unmount()
})

test('keeps the amounts on the keypad when saving fails', async () => {
  const screen = await open(useJarsBudgetManagement)
  const before = screen.find('play').amount
  // Five deletions clear a text as long as 12.34, so that only the 99 remains.
  await screen.type('play', '⌫⌫⌫⌫⌫99')
  jest.spyOn(client, 'request').mockRejectedValueOnce(new Error('No connection'))
  await act(async () => screen.now.keypad?.onPressDone())
  // `onError` opens the keypad again with the edited jar, so the 99 is still there. Only the press
  // outside brings back the earlier amount.
  await waitFor(() => expect(screen.now.keypad?.value).toBe('99'))
  await act(async () => screen.now.onBlur())
  expect(screen.find('play').amount).toBe(before)
  await screen.unmount()
})

test('undoes only the last typed threshold on a press outside', async () => {
  const screen = await open(useLowBudgetWarning)
  // Switching the reminder on and off again leaves nothing to save, so the button has to be
  // disabled.
  await act(async () => screen.now.setRemind(true, 'play'))
  await act(async () => screen.now.setRemind(false, 'play'))
  expect(screen.now.isDisableDoneButton).toBe(true)

  await screen.type('play', '50')
  await screen.type('give', '9')
  // Takes back the 9 for `give` but keeps the 50 for `play`. The budget screen differs: there, a
  // press outside discards all amounts.
  await act(async () => screen.now.onBlur())
  await act(async () => screen.now.handleSubmit())
  await waitFor(() => expect(screen.now.isDisableDoneButton).toBe(true))
  await screen.unmount()

  const again = await open(useLowBudgetWarning)
  const thresholds = (['play', 'give'] as const).map((type) => again.find(type).lowBudgetThreshold)
  expect(thresholds.map(({ amount }) => amount)).toEqual([50, 0])
  await again.unmount()
})

test('keeps an amount that is typed while the previous one is being saved', async () => {
  const screen = await open(useJarsBudgetManagement)
  const { request } = client
  const response = Promise.withResolvers<void>()
  // Holds the next request back until the test resolves `response`, and then passes it on
  // unchanged.
  jest.spyOn(client, 'request').mockImplementationOnce(async (...save) => {
    await response.promise
    return request(...save)
  })
  await screen.type('play', '5')
  const saved = Number(screen.now.keypad?.value)
  await act(async () => screen.now.keypad?.onPressDone())
  await screen.type('give', '3')
  const typed = screen.now.keypad?.value
  await act(async () => response.resolve())
  await waitFor(() => expect(store.getState().loading.isLoadingRoot).toBe(false))
  expect([screen.find('play').amount, screen.now.keypad?.value]).toEqual([saved, typed])
  await act(async () => screen.now.onBlur())
  await screen.unmount()
})

test('updates the jars after a transaction, but does not overwrite a jar that changed while it was edited', async () => {
  const screen = await open(useJarsBudgetManagement)
  const [play, give] = [Number(screen.find('play').amount), Number(screen.find('give').amount)]
  await screen.type('play', '⌫')
  const typed = screen.now.keypad?.value
  // The server splits the 1000 by the percentages of the jars: `give` receives 5 %, which is 50,
  // and `play` receives 10 %, which is 100.
  const income = { type: 'INCOME', amount: 1000, accountProfileId: getSelectedProfileId() }
  await client.request(CREATE_TRANSACTION, { transaction: income })
  // The transaction was sent past the hooks, so the store has to tell them that the jars have
  // changed.
  await act(async () => store.dispatch(onChangeTransaction(true)))
  await waitFor(() => expect(screen.find('give').amount).toBe(give + 50))
  expect(screen.now.keypad?.value).toBe(typed)

  expect(showToast).not.toHaveBeenCalledWith(expect.objectContaining({ type: 'warning' }))
  // The typed amount is based on the old value of `play`, while the server already holds 100 more.
  // The server keeps its own amount, and the toast names the jar.
  await act(async () => screen.now.keypad?.onPressDone())
  await waitFor(() => expect(screen.find('play').amount).toBe(play + 100))
  expect(showToast).toHaveBeenCalledWith(
    expect.objectContaining({ text1: 'Not saved. Changed while you were editing: Play' }),
  )
  await screen.unmount()
})

/** Lets the server execute the next request, but loses the answer. */
function loseNextAnswer() {
  const { request } = client
  // The replacement is used up by this one call, so `request` inside it reaches the normal
  // implementation and does not call itself.
  jest.spyOn(client, 'request').mockImplementationOnce(async (...save) => {
    await request(...save)
    throw new Error('No connection')
  })
}

test('saves a new amount after the answer to the first one was lost', async () => {
  // Removes the calls from earlier tests, because this test counts them exactly.
  jest.mocked(showToast).mockClear()
  const screen = await open(useJarsBudgetManagement)
  await screen.type('education', '⌫⌫⌫500')
  loseNextAnswer()
  await act(async () => screen.now.keypad?.onPressDone())
  await waitFor(() => expect(showToast).toHaveBeenCalledTimes(1))
  // The failed save has opened the keypad again with 500, so three deletions clear it.
  await screen.type('education', '⌫⌫⌫600')
  await act(async () => screen.now.keypad?.onPressDone())
  await waitFor(() => expect(screen.now.keypad).toBeUndefined())
  await screen.unmount()
  expect((await open(useJarsBudgetManagement)).find('education').amount).toBe(600)
  // Still only the toast for the lost answer. The second save must not warn about a change,
  // although the server already held 500 and not the amount that the screen had loaded.
  expect(showToast).toHaveBeenCalledTimes(1)
})

test('keeps the percentages saved last when an earlier request is slow or its answer is lost', async () => {
  const screen = await open(useIncomeAutoSplit)
  // Raises one jar and lowers the other, so that the total stays the same. A call with 1 followed
  // by one with -1 leads back to the percentages at the start.
  const changeAndSave = async (direction: 1 | -1) => {
    await act(async () => screen.now.changePercent('give', direction))
    await act(async () => screen.now.changePercent('play', direction === 1 ? -1 : 1))
    await act(async () => screen.now.handleSubmit())
  }
  const { request } = client
  const response = Promise.withResolvers<void>()
  jest.spyOn(client, 'request').mockImplementationOnce(async (...save) => {
    await response.promise
    return request(...save)
  })
  // The second save is made while the first is still held back. The percentages saved last have to
  // win, whichever request is answered first.
  await changeAndSave(1)
  await changeAndSave(-1)
  await act(async () => response.resolve())
  const isSaved = () => expect(store.getState().loading.isLoadingRoot).toBe(false)
  await waitFor(isSaved)
  loseNextAnswer()
  await changeAndSave(1)
  await waitFor(isSaved)
  await changeAndSave(-1)
  await waitFor(isSaved)
  await screen.unmount()
  const { find } = await open(useIncomeAutoSplit)
  // Each pair of changes cancels out, so 10 and 5 are expected. Any other result would mean that
  // an earlier request had won.
  expect([find('play'), find('give')].map((jar) => jar.incomeAutoSplitPercent)).toEqual([10, 5])
})
