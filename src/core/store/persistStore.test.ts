import { AppState, type AppStateStatus } from 'react-native'
import * as keyValueStore from '@/core/platform/keyValueStore'
import * as protectedStore from '@/core/platform/protectedStore'
import type { ChatMessage } from '@/core/types/chat'
import { configureCustomStore } from './configureCustomStore'
import { persistStore } from './persistStore'
import { getAccessToken, getSyncTrialUser, getUserInfo } from './selectors/user'
import { setIsFirstTimeUsingApp, updateSelectedMicro } from './slices/app'
import { sendMessageFreeProfile } from './slices/caching'
import { startLoadingRoot } from './slices/loading'
import { setAccessToken, setSyncTrailUser, signOut, updateUserInfo } from './slices/user'

async function startApp() {
  const store = configureCustomStore()
  const persistor = persistStore(store)
  await persistor.restored
  return { store, persistor }
}

const written = jest.spyOn(keyValueStore, 'setItem')

test('a restart keeps the session and the chat, and forgets what belongs to the moment', async () => {
  const message: ChatMessage = {
    _id: 'm',
    text: 'Coffee 3',
    createdAt: '2024-05-01T08:00:00.000Z',
    user: { _id: 1, name: 'An', avatar: '' },
  }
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
  expect(JSON.stringify(written.mock.calls)).not.toContain('token-')
})

test('a sign-out removes the tokens from the device', async () => {
  const { store, persistor } = await startApp()
  store.dispatch(setAccessToken('token-of-an'))
  await persistor.flush()
  store.dispatch(signOut())
  await persistor.flush()
  expect(await protectedStore.getItem('root/credentials')).not.toContain('token-')
})

test('a tab notices that somebody else has signed in in another one', async () => {
  const { persistor } = await startApp()
  expect(await persistor.isSessionOver()).toBe(false)
  await protectedStore.setItem('root/credentials', '{"state":{"accessToken":"token-of-binh"}}')
  expect(await persistor.isSessionOver()).toBe(true)
})

test.each([
  ['broken text', '{"version":13,"state":{"isNor'],
  ['another kind of value', 'null'],
])('an entry with %s starts from the initial values', async (_, entry) => {
  await keyValueStore.setItem('root/app', entry)
  const { store } = await startApp()
  expect(store.getState().app).toEqual(configureCustomStore().getState().app)
})

test('a field that an older version did not save has its initial value', async () => {
  await keyValueStore.setItem('root/app', '{"version":13,"state":{"isNormalMic":false}}')
  const { app } = (await startApp()).store.getState()
  expect(app).toMatchObject({ isNormalMic: false, isFirstTimeUsingApp: true, deviceToken: '' })
})

test('quick changes are one write, which the app makes at the latest when it leaves the front', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener')
  const { store, persistor } = await startApp()
  written.mockClear()

  store.dispatch(updateSelectedMicro(false))
  store.dispatch(setIsFirstTimeUsingApp(false))
  expect(written).not.toHaveBeenCalled()

  const leaveFront = listen.mock.lastCall?.[1] as (state: AppStateStatus) => void
  leaveFront('background')
  await persistor.flush()
  expect(written).toHaveBeenCalledTimes(1)
  const { app } = (await startApp()).store.getState()
  expect(app).toMatchObject({ isNormalMic: false, isFirstTimeUsingApp: false })
})
