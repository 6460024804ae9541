/*
 * Runs the hooks for suggested and used tags against the server double. Its one test is a sequence
 * in which later steps build on earlier ones: sign up, select a new family profile, search, save a
 * tagged transaction, and finally lose the connection. Two searches overlap on purpose, so that a
 * late answer meets a newer result.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { getUserInfo } from '@/core/store/selectors/user'
import { setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import { addNewPremiumProfile } from '@/data/accountProfile/profileOnServer'
import { useCreateTransactionAPI } from '@/data/transaction/useCreateTransactionAPI'
import { getUserProfile } from '@/data/user/getUserProfile'
import { Providers } from '@/test/Providers'
import { createSampleTransactionInput } from '@/test/samples'
import { startServer } from '@/test/serverDouble'
import { useGetSuggestTagsByUserId } from './useGetSuggestTagsByUserId'
import { useGetTransactionsTagsFilter } from './useGetTransactionsTagsFilter'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

/**
 * Combines the queries and the mutation in one render. The user ID is read without subscribing to
 * the store, so a new ID takes effect at the next render.
 */
function useTags(search: { searchText: string; isShown: boolean }) {
  const used = useGetTransactionsTagsFilter({ isGroup: false })
  return {
    create: useCreateTransactionAPI(true).mutateAsync,
    suggested: useGetSuggestTagsByUserId({
      userId: getUserInfo(store.getState())?._id,
      transactionType: 'EXPENSE',
      ...search,
    }),
    used: used.data,
    readUsed: used.refetch,
  }
}

test('requests suggestions only while they are shown, and keeps the results of the latest search', async () => {
  startServer()
  const { result, rerender } = await renderHook(useTags, {
    wrapper: Providers,
    initialProps: { searchText: '', isShown: false },
  })
  await waitFor(() => expect(result.current).not.toBeNull())
  const person = { email: 'an@example.vn', password: 'Secret-1', profile: { name: 'An' } }
  client.setHeader('authorization', (await meteorCore.signUpWithEmail(person)).token)

  // The first request, without a search text, is answered after the search.
  const request = client.request
  // The promise below replaces this empty function as soon as it is constructed; calling it then
  // releases the request that is held back.
  let answerFirst = () => {}
  const searchAnswered = new Promise<void>((resolve) => (answerFirst = resolve))
  // The real method was saved beforehand, since calling `client.request` in here would call the
  // mock again.
  const requests = jest.spyOn(client, 'request').mockImplementation(async (document, variables) => {
    if (JSON.stringify(variables).includes(`"searchText":""`)) await searchAnswered
    return request(document, variables)
  })
  await act(async () => {
    await getUserProfile()
    await addNewPremiumProfile('FAMILY', false)
  })
  const [family] = store.getState().accountProfile.accountProfiles
  await act(async () => {
    store.dispatch(setSelectedAccountProfileId(family?._id ?? ''))
  })
  // The user is loaded by now, so it is `isShown` that holds the request back.
  expect(result.current.suggested.isFetching).toBe(false)
  await rerender({ searchText: '', isShown: true })
  expect(result.current.suggested.isFetching).toBe(true)
  // The search text is not part of the query key, so this search and the unanswered one share a
  // cache entry.
  await rerender({ searchText: 'GIFTS', isShown: true })
  await act(() => result.current.suggested.refetch())
  // The older answer arrives last and must not replace the result for "GIFTS".
  await act(async () => answerFirst())
  expect(result.current.suggested.data).toEqual([{ name: 'gifts & donations' }])

  const transaction = createSampleTransactionInput(getSelectedProfileId(), { tags: ['phở'] })
  await act(() => result.current.create({ paymentId: 'lunch', transaction }))
  await act(() => result.current.readUsed())
  expect(result.current.used).toEqual({ nextPage: null, tags: ['phở'] })

  jest.spyOn(console, 'log').mockReturnValue()
  requests.mockRejectedValue(new Error('Network request failed'))
  // A failed search must also clear the earlier result, or tags for an outdated text would stay on
  // display.
  await act(() => result.current.suggested.refetch())
  expect(result.current.suggested.data).toBeUndefined()
})
