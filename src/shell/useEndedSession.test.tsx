import { act, renderHook } from '@testing-library/react-native'
import { trialUserId } from '@/core/constants/guest'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useRealm } from '@/core/database/RealmProvider'
import { client } from '@/core/server/client'
import { setAccessToken, updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { GET_FULL_USER_PROFILE } from '@/data/user/documents'
import { Providers } from '@/test/Providers'
import { localTransaction } from '@/test/samples'
import { useEndedSession } from './useEndedSession'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/connectionSettings', () => ({
  getUrlByVersion: () => ({ urlRequest: 'https://money.test/graphql' }),
}))

const refuse = (message: string) =>
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json({ errors: [{ message }] }))

test.each([
  ['an account whose password is a new one', 'an', 'Not authorized', true],
  ['an account that may not see something', 'an', 'Not allowed', false],
  ['a guest, whom the server never knew', trialUserId, 'Not authorized', false],
])('%s', async (_, userId, refusal, isSignedOut) => {
  const { result } = await renderHook(
    () => {
      useEndedSession()
      return useRealm()
    },
    { wrapper: Providers },
  )
  const realm = result.current
  await realm.write(() => {
    realm.deleteAll()
    realm.create(TransactionsCollection, localTransaction(userId, 'home'))
  })
  store.dispatch(updateUserInfo({ _id: userId }))
  store.dispatch(setAccessToken(userId))
  client.setHeader('authorization', userId)
  refuse(refusal)

  await act(async () => {
    await client.request(GET_FULL_USER_PROFILE, { userId }).catch(() => undefined)
    await new Promise((resolve) => setTimeout(resolve))
  })
  expect(store.getState().user.accessToken).toBe(isSignedOut ? null : userId)
  expect(realm.all(TransactionsCollection)).toHaveLength(1)
})
