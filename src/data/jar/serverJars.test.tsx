/*
 * Runs the jar hooks together against a server double, through one successful save and two failed
 * ones. Each save goes through the mutation, which loads the jars again afterwards, so the test
 * reads amounts from the query and not from what it sent. The steps share one hook and one spy, so
 * their order and the call counts depend on each other.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { showToast } from '@/components/ToastMessage/showToast'
import { client } from '@/core/server/client'
import { getLoadingRoot } from '@/core/store/selectors/loading'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { setUpFamily } from '@/test/setUpFamily'
import { toJarFields } from './jarFields'
import type { JarsUpdate } from './updateServerJars'
import { useGetBudgetJarsByAccountProfileIdAPI } from './useGetBudgetJarsByAccountProfileIdAPI'
import { useJarAPI } from './useJarAPI'
import { useSetDefaultAutoSplitPercentAPI } from './useSetDefaultAutoSplitPercentAPI'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))
jest.mock('@/components/ToastMessage/showToast')

const useJars = () => ({
  jars: useGetBudgetJarsByAccountProfileIdAPI().data ?? [],
  save: useJarAPI().updateBudgetJars.mutateAsync,
  defaults: useSetDefaultAutoSplitPercentAPI().mutateAsync,
})

test('saves the jars, and loads them again even if saving failed', async () => {
  await setUpFamily()
  const { result } = await renderHook(useJars, { wrapper: Providers })
  // The list is empty until the query has answered, and a save needs all six jars.
  await waitFor(() => expect(result.current?.jars).toHaveLength(6))

  const withAmount = (amount: number): JarsUpdate => {
    const read = result.current.jars
    const budgetJars = read.map((jar) => (jar.type === 'play' ? { ...jar, amount } : jar))
    // The values from before the edit go along, because the server compares them with its own
    // amount.
    return { budgetJars, shown: ['amount'], read: toJarFields(read, ['amount']) }
  }
  const getAmounts = () => result.current.jars.map(({ amount }) => amount)
  await act(() => result.current.save(withAmount(50)))
  expect(getAmounts()).toEqual([0, 50, 0, 0, 0, 0])

  // Checks at the moment of the message that the loading overlay is already gone.
  jest.mocked(showToast).mockImplementation(() => {
    expect(getLoadingRoot(store.getState())).toBe(false)
  })
  const request = jest.spyOn(client, 'request').mockRejectedValueOnce(new Error('offline'))
  await act(() => expect(result.current.save(withAmount(60))).rejects.toThrow())
  expect(showToast).toHaveBeenCalledTimes(1)
  // One call is the rejected save, the other loads the jars again.
  expect(request).toHaveBeenCalledTimes(2)
  expect(getAmounts()).toEqual([0, 50, 0, 0, 0, 0])

  // Here the request itself succeeds, and the save must fail only because of `isSuccess`.
  const answer = { updateBudgetJars: { isSuccess: false } }
  request.mockImplementationOnce(async () => answer as never)
  await act(() => expect(result.current.save(withAmount(60))).rejects.toThrow())
  expect(showToast).toHaveBeenCalledTimes(2)

  const { setDefaultAutoSplitPercent } = await act(() => result.current.defaults())
  expect(setDefaultAutoSplitPercent[0]).toEqual({ type: 'necessities', percent: 55 })
})
