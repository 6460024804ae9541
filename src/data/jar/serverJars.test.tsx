import { act, renderHook, waitFor } from '@testing-library/react-native'
import { showToast } from '@/components/ToastMessage/showToast'
import { useRealm } from '@/core/database/RealmProvider'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { getLoadingRoot } from '@/core/store/selectors/loading'
import { setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import { addNewPremiumProfile } from '@/data/accountProfile/profileOnServer'
import { getUserProfile } from '@/data/user/getUserProfile'
import { Providers } from '@/test/Providers'
import { startServer } from '@/test/serverDouble'
import { useGetBudgetJarsByAccountProfileIdAPI } from './useGetBudgetJarsByAccountProfileIdAPI'
import { useJarAPI } from './useJarAPI'
import { useSetDefaultAutoSplitPercentAPI } from './useSetDefaultAutoSplitPercentAPI'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))
jest.mock('@/components/ToastMessage/showToast')

const useJars = () => ({
  realm: useRealm(),
  jars: useGetBudgetJarsByAccountProfileIdAPI().data ?? [],
  save: useJarAPI().updateBudgetJars.mutateAsync,
  defaults: useSetDefaultAutoSplitPercentAPI().mutateAsync,
})

test('the jars are saved as a whole, and read again whatever comes of it', async () => {
  startServer()
  const { result } = await renderHook(useJars, { wrapper: Providers })
  await waitFor(() => expect(result.current).not.toBeNull())
  const person = { email: 'an@example.vn', password: 'Secret-1', profile: { name: 'An' } }
  client.setHeader('authorization', (await meteorCore.signUpWithEmail(person)).token)
  await act(async () => {
    await getUserProfile(result.current.realm)
    await addNewPremiumProfile('FAMILY', false)
    const [family] = store.getState().accountProfile.accountProfiles
    store.dispatch(setSelectedAccountProfileId(family?._id ?? ''))
  })
  await waitFor(() => expect(result.current.jars).toHaveLength(6))

  const withAmount = (amount: number) =>
    result.current.jars.map((jar) => (jar.type === 'play' ? { ...jar, amount } : jar))
  const amounts = () => result.current.jars.map(({ amount }) => amount)
  await act(() => result.current.save({ budgetJars: withAmount(50) }))
  expect(amounts()).toEqual([0, 50, 0, 0, 0, 0])

  jest.mocked(showToast).mockImplementation(() => {
    expect(getLoadingRoot(store.getState())).toBe(false)
  })
  const request = jest.spyOn(client, 'request').mockRejectedValueOnce(new Error('offline'))
  await act(() => expect(result.current.save({ budgetJars: withAmount(60) })).rejects.toThrow())
  expect(showToast).toHaveBeenCalledTimes(1)
  expect(request).toHaveBeenCalledTimes(2)
  expect(amounts()).toEqual([0, 50, 0, 0, 0, 0])

  const { setDefaultAutoSplitPercent } = await act(() => result.current.defaults())
  expect(setDefaultAutoSplitPercent[0]).toEqual({ type: 'necessities', percent: 55 })
})
