/*
 * Runs the hook with the real store and client but a mocked fetch, and compares what a rejected
 * request does to the session, the notices and the stored transaction. Each test first sets the
 * server's answers with mockRejection, then lets rejectRequest mount the hook, sign in and send
 * the request. The second answer matters only if the hook asks the server to confirm a deletion.
 */
import { act, renderHook } from '@testing-library/react-native'
import { ModalProviderService } from '@/components/overlays/references'
import { trialUserId } from '@/core/constants'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useRealm } from '@/core/database/RealmProvider'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { setAccessToken, updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { GET_FULL_USER_PROFILE } from '@/data/user/documents'
import { wipeAccount } from '@/data/user/wipeAccount'
import { flushCallbacks } from '@/test/flushCallbacks'
import { Providers } from '@/test/Providers'
import { createSampleLocalTransaction } from '@/test/samples'
import { useSignOutOnSessionEnd } from './useSignOutOnSessionEnd'

// The hook calls reset from this module when the main stack is not shown, and no real navigator
// exists here.
jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/connectionSettings', () => ({
  getUrlByVersion: () => ({ urlRequest: 'https://money.test/graphql' }),
}))

/**
 * Makes the server reject the first request with one message and later requests with another. An empty
 * message stands for a successful response.
 */
function mockRejection(message: string, secondError = message) {
  const createResponse = (errorMessage: string) => async () =>
    Response.json(
      errorMessage ? { errors: [{ message: errorMessage }] } : { data: { getFullUser: null } },
    )
  // The order of these two calls does not matter: a one-time implementation is used before the
  // permanent one.
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(createResponse(secondError))
    .mockImplementationOnce(createResponse(message))
}

/** Sends a request that the server rejects. The device contains a transaction of `owner`. */
async function rejectRequest(userId: string, owner: string) {
  // Both hooks run in one component under the same providers, so the test inspects the realm from
  // which the hook deletes.
  const { result } = await renderHook(
    () => {
      useSignOutOnSessionEnd()
      return useRealm()
    },
    { wrapper: Providers },
  )
  const realm = result.current
  const show = jest.spyOn(ModalProviderService, 'show').mockReset()
  // Starting from an empty realm with one record makes the final count either 1 (kept) or 0
  // (deleted).
  await realm.write(() => {
    realm.deleteAll()
    realm.create(TransactionsCollection, createSampleLocalTransaction(owner, 'home'))
  })
  // The hook ignores a rejection whose token differs from the one in the store, so the store and
  // the header get the same value.
  store.dispatch(updateUserInfo({ _id: userId }))
  store.dispatch(setAccessToken(userId))
  client.setHeader('authorization', userId)

  // The rejection is expected and swallowed here; the tests look only at its side effects.
  await act(() => client.request(GET_FULL_USER_PROFILE, { userId }).catch(() => undefined))
  await flushCallbacks()
  return {
    isSignedIn: store.getState().user.accessToken === userId,
    notices: show.mock.calls.map(([options]) => options?.title),
    realm,
  }
}

/**
 * The hook shows this title in two cases: when the session has merely ended, and when a deletion
 * was reported but not confirmed.
 */
const SIGN_IN_AGAIN = 'Please sign in again'
const ACCOUNT_WIPED = 'Your account was wiped'

// For 'Invalid user' followed by 'Internal error', the hook asks again, finds no 'Invalid user' in
// the second error and keeps the record, so the count stays 1. With 'Invalid user' twice, the
// deletion is confirmed and the count is 0.
test.each([
  ['keeps the records after the password was changed', 'an', ['Not authorized'], SIGN_IN_AGAIN, 1],
  ['deletes the records of a deleted account', 'an', ['Invalid user'], ACCOUNT_WIPED, 0],
  [
    'keeps the records if the server still knows the account',
    'an',
    ['Invalid user', ''],
    SIGN_IN_AGAIN,
    1,
  ],
  [
    'keeps the records if the server does not confirm the deletion',
    'an',
    ['Invalid user', 'Internal error'],
    SIGN_IN_AGAIN,
    1,
  ],
  ['stays signed in if a request is not allowed', 'an', ['Not allowed'], undefined, 1],
  [
    'keeps a guest signed in if a request is not authorized',
    trialUserId,
    ['Not authorized'],
    undefined,
    1,
  ],
  [
    'keeps a guest signed in if the server does not know the user',
    trialUserId,
    ['Invalid user'],
    undefined,
    1,
  ],
] as const)('%s', async (_, userId, [firstError, secondError], notice, recordCount) => {
  mockRejection(firstError, secondError)
  const { isSignedIn, notices, realm } = await rejectRequest(userId, userId)
  // A row without a notice expects an empty list and a session that continues.
  expect(notices).toEqual(notice ? [notice] : [])
  expect(isSignedIn).toBe(!notice)
  expect(realm.all(TransactionsCollection)).toHaveLength(recordCount)
})

test('keeps the guest’s records if the new account is already deleted', async () => {
  mockRejection('Invalid user')
  // The account 'an' is confirmed as deleted, but the only record has the guest as its owner and
  // must survive.
  const { isSignedIn, realm } = await rejectRequest('an', trialUserId)
  expect(isSignedIn).toBe(false)
  expect(realm.all(TransactionsCollection)).toHaveLength(1)
})

test('shows no notice after the user has wiped the account', async () => {
  mockRejection('Invalid user')
  store.dispatch(setAccessToken('an'))
  // Lets the wipe succeed without a live connection.
  jest.spyOn(meteorCore, 'call').mockResolvedValue(true)
  await wipeAccount()
  const { isSignedIn, notices, realm } = await rejectRequest('an', 'an')
  expect({ isSignedIn, notices }).toEqual({ isSignedIn: false, notices: [] })
  // rejectRequest adds a record after the wipe. The hook deletes it without asking the server
  // again, because the user's own wipe already counts as confirmation.
  expect(realm.all(TransactionsCollection)).toEqual([])
})
