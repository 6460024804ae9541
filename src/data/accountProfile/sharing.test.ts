/*
 * Runs the profile functions end to end against a server double, with a real store and a Realm
 * database that is opened once for all tests. Two accounts are registered up front, and the tests
 * switch between them to play owner and partner. Server, store and database are not reset between
 * tests, so profiles created in one test can still exist in the next. Each test therefore signs in
 * first and works on the first profile in the list.
 */
import { waitFor } from '@testing-library/react-native'
import { ModalProviderService } from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import { Database } from '@/core/database/Database'
import { openStorage } from '@/core/database/openStorage'
import { realmConfig } from '@/core/database/realmConfig'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { persistor, store } from '@/core/store/store'
import { getUserProfile } from '@/data/user/getUserProfile'
import { getMailedToken, startServer } from '@/test/serverDouble'
import { JOIN_ACCOUNT_PROFILE_PARTNER_WITH_TOKEN } from './documents'
import { getAccountProfilesByUserId } from './getAccountProfilesByUserId'
import { joinAccountProfilePartnerWithToken } from './invitations'
import {
  addAccountProfilePartner,
  leaveAccountProfilePartner,
  removeAccountProfilePartner,
} from './partners'
import { setProfileList } from './profileList'
import { addNewPremiumProfile, removePremiumProfile, updateAccountProfile } from './profileOnServer'
import { reloadMembersAndProfiles } from './reloadMembersAndProfiles'

jest.mock('@/components/ToastMessage/showToast')
jest.mock('@/core/navigation/navigationRef')
// Jest hoists this call above the imports, so every module that imports the client gets the
// double. The factory loads it with `requireActual` because it runs before the imports are ready.
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

const password = 'Secret-1'
const an = 'an@example.vn'
const binh = 'binh@example.vn'

let realm: Database
beforeAll(async () => {
  startServer()
  realm = await Database.open(realmConfig, openStorage)
  for (const email of [an, binh]) {
    await meteorCore.signUpWithEmail({ email, password, profile: { name: email } })
  }
})
// Flushing writes out pending persisted state, so that no write is left over when the run ends.
afterAll(() => Promise.all([realm.close(), persistor.flush()]))

/**
 * Switches only the account that requests are sent as. The store keeps the profile list and
 * selection of the previous account, which lets the last test act as a second device.
 */
async function logIn(email: string) {
  const { id, token } = await meteorCore.loginWithPassword(email, password)
  client.setHeader('authorization', token)
  return id
}

/**
 * Logs in and also replaces the list in the store with the account's profiles, as a real sign-in
 * on this device would.
 */
async function signIn(email: string) {
  const id = await logIn(email)
  const { userProfile } = await getUserProfile()
  setProfileList(realm, id, userProfile?.accountProfiles ?? [])
  return id
}

const getProfiles = () => store.getState().accountProfile.accountProfiles
const selectFirstProfile = () =>
  store.dispatch(setSelectedAccountProfileId(getProfiles()[0]?._id ?? ''))

test('creates and renames a family profile, lets a partner join and leave, and deletes it', async () => {
  await signIn(an)
  await addNewPremiumProfile('FAMILY', false)
  const [family] = getProfiles()
  expect(family).toMatchObject({ profileType: 'FAMILY', isUserNotInProfile: false })
  expect(family?.currencies[0]).toEqual({ code: 'USD', type: 'DEFAULT' })

  selectFirstProfile()
  expect(await updateAccountProfile({ name: 'Nhà', avatar: 'file:///photo.jpg' })).toBe(true)
  // Only the name may differ: a `file:` path opens on this device alone, so it must not end up in
  // the list as the avatar.
  expect(getProfiles()).toEqual([{ ...family, name: 'Nhà' }])
  expect(await addAccountProfilePartner(binh)).toBe(true)
  // The mailed text has several parts joined by `&`, with the token first.
  const [token] = getMailedToken().split('&')

  const memberId = await signIn(binh)
  const closeChat = jest.fn()
  await joinAccountProfilePartnerWithToken({ token, emailAddr: binh, memberId }, closeChat)
  expect(closeChat).toHaveBeenCalled()
  expect(getProfiles()).toMatchObject([{ name: 'Nhà', isUserNotInProfile: false }])
  expect(store.getState().accountProfile.selectedAccountProfileId).toBe(family?._id)
  expect(store.getState().dashboard.isTransactionChanged).toBe(true)

  expect(await leaveAccountProfilePartner(realm)).toBe(true)
  expect(getProfiles()).toMatchObject([{ name: 'Nhà', isUserNotInProfile: true }])
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ type: 'success' }))
  // Forget the earlier calls, so that only an error message from the deletion below can satisfy
  // the next check.
  jest.mocked(showToast).mockClear()
  expect(await removePremiumProfile()).toBe(false)
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ type: 'error' }))

  await signIn(an)
  selectFirstProfile()
  // The partner has already left by now, and removing them must still succeed.
  expect(await removeAccountProfilePartner({ email: binh, memberId })).toBe(true)
  expect(await removePremiumProfile()).toBe(true)
  expect(getProfiles()).toEqual([])
  await waitFor(() => expect(store.getState().accountProfile.willShowProfileListModal).toBe(true))
})

test('keeps a change that was made while the profile list was loading', async () => {
  const userId = await signIn(an)
  await addNewPremiumProfile('GROUP', false)
  selectFirstProfile()
  const { request } = client
  // Fetches the real answer first, then renames the profile, and only then hands over the answer,
  // which is outdated by that time. `Once` lets the request of the rename go straight through.
  jest.spyOn(client, 'request').mockImplementationOnce(async (document, variables) => {
    const answer = await request(document, variables)
    await updateAccountProfile({ name: 'Trip' })
    return answer
  })
  await getAccountProfilesByUserId(realm, userId)
  expect(getProfiles()).toMatchObject([{ name: 'Trip' }])
})

test('shows both settings when the answers to two edits arrive in the wrong order', async () => {
  await signIn(an)
  await addNewPremiumProfile('GROUP', false)
  selectFirstProfile()
  const avatar = 'http://tavi.ro/trip.png'
  const { request } = client
  // The answer to the rename is taken before the avatar is set but delivered after it, so it knows
  // nothing of the avatar. It must not undo the second edit.
  jest.spyOn(client, 'request').mockImplementationOnce(async (...edit) => {
    const answer = await request(...edit)
    await updateAccountProfile({ avatar })
    return answer
  })
  await updateAccountProfile({ name: 'Trip' })
  expect(getProfiles()[0]).toMatchObject({ name: 'Trip', avatar })
})

test('tells a member about their removal after a refused request, before the live connection reports it', async () => {
  await signIn(an)
  await addNewPremiumProfile('GROUP', false)
  selectFirstProfile()
  await addAccountProfilePartner(binh)
  const [token = ''] = getMailedToken().split('&')
  const memberId = await logIn(binh)
  const link = { token, emailAddr: binh, memberId }
  // Joins by a bare request, so the store learns of the profile only through the sign-in that
  // follows.
  await client.request(JOIN_ACCOUNT_PROFILE_PARTNER_WITH_TOKEN, link)
  await signIn(binh)
  selectFirstProfile()

  // Another device removes the member.
  await logIn(an)
  await removeAccountProfilePartner({ email: binh, memberId })
  await logIn(binh)
  const show = jest.spyOn(ModalProviderService, 'show')
  await reloadMembersAndProfiles()
  expect(getProfiles()).toMatchObject([{ isUserNotInProfile: true }])
  // The dialog opens after a delay of 400 ms, so it cannot be checked right after the reload.
  await waitFor(() => expect(show).toHaveBeenCalled())
})
