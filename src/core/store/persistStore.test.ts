/*
 * Tests how the store is saved to the device and brought back. A restart is played by building a
 * second store over the same storage, after a flush has written what was pending. Some tests write
 * entries directly instead, to stand for an earlier release, a damaged entry or another tab.
 * Ordinary slices lie under `root/` in the key-value store, the tokens in the protected store, and
 * list items such as unsent changes in the item store.
 */
import { AppState, type AppStateStatus } from 'react-native'
import { trialUserId } from '@/core/constants/guest'
import { writeItems } from '@/core/platform/itemStore'
import * as keyValueStore from '@/core/platform/keyValueStore'
import * as protectedStore from '@/core/platform/protectedStore'
import { createSampleMessage, createSampleProfile } from '@/test/samples'
import { configureCustomStore } from './configureCustomStore'
import { persistStore } from './persistStore'
import { getAccessToken, getSyncTrialUser, getUserInfo } from './selectors/user'
import { setIsFirstTimeUsingApp, updateSelectedMicro } from './slices/app'
import { deleteAllMessages, sendMessageFreeProfile } from './slices/caching'
import { startLoadingRoot } from './slices/loading'
import { setAccessToken, setSyncTrailUser, signOut, updateUserInfo } from './slices/user'

/**
 * Resolves once the saved state is in the store, so a test may read it at once. A second call acts
 * as a restart or as another tab.
 */
async function startApp() {
  const store = configureCustomStore()
  const persistor = persistStore(store)
  await persistor.restored
  return { store, persistor }
}

/**
 * The spy only records; the calls still reach the storage.
 */
const setItem = jest.spyOn(keyValueStore, 'setItem')

test('restores the session and the chat after a restart, but not the loading state', async () => {
  const message = createSampleMessage('m')
  const before = await startApp()
  before.store.dispatch(updateUserInfo({ _id: 'an', language: 'vi' }))
  before.store.dispatch(setAccessToken('token-of-an'))
  before.store.dispatch(setSyncTrailUser({ userIdSync: 'an', accessTokenSync: 'token-to-sync' }))
  before.store.dispatch(sendMessageFreeProfile({ accountProfileId: 'p', message: [message] }))
  before.store.dispatch(startLoadingRoot())
  await before.persistor.flush()

  const { store } = await startApp()
  const state = store.getState()
  expect(getUserInfo(state)).toEqual({ _id: 'an', language: 'vi' })
  expect(getAccessToken(state)).toBe('token-of-an')
  expect(getSyncTrialUser(state)?.accessTokenSync).toBe('token-to-sync')
  expect(state.caching.messages).toEqual([{ accountProfileId: 'p', messages: [message] }])
  expect(state.loading.isLoadingRoot).toBe(false)
  // Both tokens begin with `token-`, so one search shows that neither went to the ordinary store.
  expect(JSON.stringify(setItem.mock.calls)).not.toContain('token-')
})

test('converts the unsent edits of an earlier release to pending edits, once', async () => {
  // The name of this account is also among the changes below, as `user/an`, yet must give one edit
  // only.
  const unsent = { an: { profile: { name: 'An' }, notifications: { updateRemind: false } } }
  await keyValueStore.setItem('root/user', JSON.stringify({ state: { unsent } }))
  const change = { userId: 'an', tries: ['try'], isSending: false }
  const changes = [
    { ...change, _id: 'lunch', thing: 'transaction/lunch', fields: { amount: 5, tags: ['food'] } },
    { ...change, _id: 'pin', thing: 'pin/june', fields: { title: 'June' } },
    { ...change, _id: 'group', thing: 'profile/new GROUP', fields: { knownIds: ['home'] } },
    { ...change, _id: 'name', thing: 'user/an', fields: { profile: { name: 'An' } } },
  ]
  // An item is saved as its list, its place and its content, under a key made of the list and the
  // id.
  await writeItems(
    new Map(
      changes.map((item, place) => [
        `changes ${item._id}`,
        JSON.stringify(['changes', place, item]),
      ]),
    ),
  )
  // The second start reads what the first one saved. Equal results show that nothing is converted
  // twice.
  for (const _start of ['first', 'second']) {
    const { store, persistor } = await startApp()
    const { outbox, user } = store.getState()
    // Four edits come out: lunch and pin from the changes, the user and the notifications from
    // `unsent`. The tag list becomes a field for each tag, and every time is 0 because the real
    // one is unknown.
    expect(outbox.edits.map(({ record, fields, times }) => [record, fields, times])).toEqual([
      ['transaction/lunch', { amount: 5, 'tag food': true }, { amount: 0, 'tag food': 0 }],
      ['pin/june', { title: 'June' }, { title: 0 }],
      ['user/an', { name: 'An' }, { name: 0 }],
      ['notifications/an', { updateRemind: false }, { updateRemind: 0 }],
    ])
    expect(outbox.creations).toMatchObject([
      { _id: 'group', key: 'profile/new GROUP', given: [{ knownIds: ['home'] }] },
    ])
    expect(user.unsent).toBeUndefined()
    // Without this, the second start would find the old format again and prove nothing.
    await persistor.flush()
  }
})

test('removes the tokens from the device when the user signs out', async () => {
  const { store, persistor } = await startApp()
  store.dispatch(setAccessToken('token-of-an'))
  // The token has to be on the device first, or its absence later would mean little.
  await persistor.flush()
  store.dispatch(signOut())
  await persistor.flush()
  expect(await protectedStore.getItem('root/credentials')).not.toContain('token-')
})

test('stops saving when another user has signed in in another tab', async () => {
  const { store, persistor } = await startApp()
  expect(await persistor.isSessionOver()).toBe(false)
  // Written past the store, as another tab would do it.
  await protectedStore.setItem('root/credentials', '{"state":{"accessToken":"token-of-binh"}}')
  expect(await persistor.isSessionOver()).toBe(true)

  store.dispatch(setAccessToken('token-of-an'))
  await persistor.flush()
  // The token dispatched here must not overwrite that of the other user.
  expect(await protectedStore.getItem('root/credentials')).toContain('token-of-binh')
})

test('merges messages from other tabs until the user signs out', async () => {
  const addMessage = (id: string) =>
    sendMessageFreeProfile({ accountProfileId: 'p', message: [createSampleMessage(id)] })
  const thisTab = await startApp()
  const otherTab = await startApp()
  thisTab.store.dispatch(setAccessToken('token-of-an'))
  otherTab.store.dispatch(addMessage('there'))
  await otherTab.persistor.flush()
  // Not awaited yet: the message below has to arrive while the merge is under way.
  const caughtUp = thisTab.persistor.mergeOtherTabs()
  await Promise.resolve()
  thisTab.store.dispatch(addMessage('here'))
  await caughtUp
  const messageIds = thisTab.store
    .getState()
    .caching.messages.at(-1)
    ?.messages.map(({ _id }) => _id)
  // Sorted, because the order of the two messages does not matter here.
  expect(messageIds?.slice(0, 2).sort()).toEqual(['here', 'there'])

  thisTab.store.dispatch(signOut())
  thisTab.store.dispatch(deleteAllMessages())
  await thisTab.persistor.flush()
  // This tab still holds the old chat and writes after the sign-out. Its message must come back
  // neither through a merge nor at the next start.
  otherTab.store.dispatch(addMessage('too late'))
  await otherTab.persistor.flush()
  await thisTab.persistor.mergeOtherTabs()
  for (const { store } of [thisTab, await startApp()]) {
    expect(store.getState().caching.messages).toEqual([])
  }
})

// The first entry breaks off in the middle; the second can be parsed but holds no state.
test.each([
  ['invalid JSON', '{"version":13,"state":{"isNor'],
  ['the wrong type', 'null'],
])('uses the initial values if an entry has %s', async (_, entry) => {
  await keyValueStore.setItem('root/app', entry)
  const { store } = await startApp()
  expect(store.getState().app).toEqual(configureCustomStore().getState().app)
})

// Damage costs as little as possible: a wrong field falls back to its initial value, and a wrong
// item is dropped from its list. Of the three profiles only the intact one is left, and the count
// of 4, which is no list, becomes an empty one.
test('drops values of the wrong type and restores the others', async () => {
  const home = createSampleProfile('home')
  const save = (slice: string, state: object) =>
    keyValueStore.setItem(`root/${slice}`, JSON.stringify({ version: 13, state }))
  await save('app', { isNormalMic: 'no', deviceToken: 'push-token' })
  await save('accountProfile', {
    selectedAccountProfileId: 'home',
    accountProfiles: [{ ...home, members: 5 }, null, home],
    accountProfilesUnreadCount: 4,
  })

  const { store } = await startApp()
  expect(store.getState()).toMatchObject({
    app: { isNormalMic: true, deviceToken: 'push-token' },
    accountProfile: {
      selectedAccountProfileId: 'home',
      accountProfiles: [home],
      accountProfilesUnreadCount: [],
    },
  })
})

// User and token are saved in different places, so one may be there without the other. A guest
// needs no saved token, as the guest's id serves as one.
test.each([
  ['a guest stays signed in', { _id: trialUserId }, null, trialUserId],
  ['a user without a token is signed out', { _id: 'an' }, null, null],
  ['a token without a user is dropped', null, 'token-of-an', null],
])('when only half of a session was saved, %s', async (_, userInfo, accessToken, expected) => {
  await keyValueStore.setItem('root/user', JSON.stringify({ state: { userInfo } }))
  await protectedStore.setItem('root/credentials', JSON.stringify({ state: { accessToken } }))
  const { user } = (await startApp()).store.getState()
  expect(user.accessToken).toBe(expected)
  // Null when no session is expected, otherwise the saved user.
  expect(user.userInfo).toEqual(expected && userInfo)
})

test('uses the initial value of a field that an older version did not save', async () => {
  await keyValueStore.setItem('root/app', '{"version":13,"state":{"isNormalMic":false}}')
  const { app } = (await startApp()).store.getState()
  expect(app).toMatchObject({ isNormalMic: false, isFirstTimeUsingApp: true, deviceToken: '' })
})

test('combines quick changes into one write, which happens at the latest when the app goes to the background', async () => {
  // Set before the start, so that it catches the listener registered there.
  const listen = jest.spyOn(AppState, 'addEventListener')
  const { store, persistor } = await startApp()
  // Forgets the writes of the start itself, which would spoil the count.
  setItem.mockClear()

  store.dispatch(updateSelectedMicro(false))
  store.dispatch(setIsFirstTimeUsingApp(false))
  expect(setItem).not.toHaveBeenCalled()

  // The handler is the second argument of `addEventListener`; calling it plays the move to the
  // background.
  const changeAppState = listen.mock.lastCall?.[1] as (state: AppStateStatus) => void
  changeAppState('background')
  await persistor.flush()
  // Both changes belong to the `app` slice, so a single entry holds them.
  expect(setItem).toHaveBeenCalledTimes(1)
  const { app } = (await startApp()).store.getState()
  expect(app).toMatchObject({ isNormalMic: false, isFirstTimeUsingApp: false })
})
