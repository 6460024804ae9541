/*
 * Runs the hook with the app's store and a database, and answers its question by calling the
 * callbacks that it handed to the spied dialog service. signIn prepares the guest's records, signs
 * the user in and returns the realm with the latest question; the tests then press a button and
 * check who owns the transaction. The store is shared between calls, so an earlier answer can
 * affect a later sign-in.
 */
import { act, renderHook } from '@testing-library/react-native'
import { ModalProviderService } from '@/components/overlays/references'
import { trialUserId } from '@/core/constants'
import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useRealm } from '@/core/database/RealmProvider'
import { setGuestsAccountId, signOut, updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { flushCallbacks } from '@/test/flushCallbacks'
import { Providers } from '@/test/Providers'
import { createSampleLocalTransaction } from '@/test/samples'
import { useAskToMoveGuestRecords } from './useAskToMoveGuestRecords'

/** Signs An in while a guest's transaction waits for another account. Returns the question, if any. */
async function signIn(waitsFor: string) {
  const show = jest.spyOn(ModalProviderService, 'show').mockReset()
  store.dispatch(signOut())
  // Skips the dispatch if the account is the same, so that a repeated sign-in finds the store as
  // the last answer left it. The last test depends on this difference between 'typo' twice and
  // 'another typo'.
  if (store.getState().user.guestsAccountId !== waitsFor) {
    store.dispatch(setGuestsAccountId(waitsFor))
  }
  // useRealm runs beside the hook, so that the records below go into the same realm that the hook
  // searches.
  const { result } = await renderHook(
    () => {
      useAskToMoveGuestRecords()
      return useRealm()
    },
    { wrapper: Providers },
  )
  const realm = result.current
  // Must precede the sign-in: the hook looks for a guest's transaction when the account id
  // changes, and asks nothing if there is none.
  await realm.write(() => {
    realm.deleteAll()
    const profile = AccountProfilesCollection.generate({
      profileType: 'PERSONAL',
      members: [{ userId: trialUserId }],
      name: 'Cash',
      currencies: [{ code: 'VND', type: 'DEFAULT' }],
    })
    realm.create(AccountProfilesCollection, profile)
    realm.create(TransactionsCollection, createSampleLocalTransaction(trialUserId, profile._id))
  })
  // The new id restarts the hook's effect, which delays its check with runAfterInteractions.
  // Without the flush, the question would be read too early.
  await act(async () => store.dispatch(updateUserInfo({ _id: 'an' })))
  await flushCallbacks()
  return { realm, question: show.mock.lastCall?.[0] }
}

test("moves a guest's records that wait for a mistyped address to the account, if the user wants", async () => {
  const { realm, question } = await signIn('typo')
  await act(() => question?.onPressYes?.())
  await flushCallbacks()
  expect(realm.all(TransactionsCollection)).toMatchObject([{ userId: 'an' }])
  expect(store.getState().accountProfile.accountProfiles).toMatchObject([{ name: 'Cash' }])
})

test("leaves a guest's records where they are, and does not ask again", async () => {
  const { realm, question } = await signIn('typo')
  await act(() => question?.onPressNo?.())
  expect(realm.all(TransactionsCollection)).toMatchObject([{ userId: trialUserId }])
  // "No" has listed 'an' among the accounts without guest records, so the same waiting account
  // brings no question. A different one does, although 'an' has declined before.
  expect((await signIn('typo')).question).toBeUndefined()
  expect((await signIn('another typo')).question).toBeDefined()
})
