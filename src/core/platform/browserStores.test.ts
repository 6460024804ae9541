/*
 * Tests the browser's stores against a simulated IndexedDB. Each call of `openTab` loads a fresh
 * copy of the modules, so tabs have separate variables and cached connections but share the one
 * global database. Entries also outlive a test, which is why the tests use different keys or
 * remove what they saved.
 */
import 'fake-indexeddb/auto'
import { runInStore } from './browserDatabase'
import * as keyValueStore from './keyValueStore.web'

const { isSecureContext, structuredClone } = globalThis

/** Simulates another browser tab. It shares only the browser's storage with this one. */
function openTab(): typeof import('./protectedStore.web') {
  let tab: typeof import('./protectedStore.web') | undefined
  // The callback runs synchronously, so `tab` is already set when it is checked below.
  jest.isolateModules(() => {
    tab = require('./protectedStore.web')
  })
  if (!tab) throw new Error('The module did not load')
  return tab
}

beforeAll(() => {
  globalThis.isSecureContext = true
  // Browsers can clone a CryptoKey into IndexedDB. In Node.js the clone would be an empty object.
  globalThis.structuredClone = (value) =>
    value instanceof CryptoKey ? value : structuredClone(value)
})

afterAll(() => {
  Object.assign(globalThis, { isSecureContext, structuredClone })
})

it('saves, replaces and removes an entry', async () => {
  expect(await keyValueStore.getItem('language')).toBeNull()
  await keyValueStore.setItem('language', 'en')
  await keyValueStore.setItem('language', 'vi')
  expect(await keyValueStore.getItem('language')).toBe('vi')
  await keyValueStore.removeItem('language')
  expect(await keyValueStore.getItem('language')).toBeNull()
})

it('decrypts a secret in every tab, whichever tab created the key', async () => {
  const [first, second] = [openTab(), openTab()]
  // No key exists yet, and both tabs write at once. If each kept a key of its own, the reads
  // across tabs below would fail.
  await Promise.all([first.setItem('a', 'token-a'), second.setItem('b', 'token-b')])
  expect(await second.getItem('a')).toBe('token-a')
  expect(await first.getItem('b')).toBe('token-b')
  await first.removeItem('a')
  expect(await second.getItem('a')).toBeNull()
})

it('encrypts secrets with a key that cannot be exported', async () => {
  await openTab().setItem('token', 'abcdef')
  // Reads the raw record, because `getItem` would return the decrypted text.
  const stored: { sealed: ArrayBuffer } = await runInStore('secrets', 'readonly', (store) =>
    store.get('token'),
  )
  expect(new TextDecoder().decode(stored.sealed)).not.toContain('abcdef')
  const key: CryptoKey = await runInStore('keys', 'readonly', (store) => store.get('secrets'))
  expect(key.extractable).toBe(false)
})

it('keeps entries in memory if the browser does not store data', async () => {
  // Must come before the tab is opened and used, because `canStoreData` remembers its first result
  // for as long as the module lives.
  const open = jest.spyOn(IDBFactory.prototype, 'open').mockImplementation(() => {
    throw new DOMException('The user denied permission to access the database.')
  })
  const tab = openTab()
  await tab.setItem('token', 'abcdef')
  expect(await tab.getItem('token')).toBe('abcdef')
  // A new tab has its own empty map, so null shows that nothing reached shared storage.
  expect(await openTab().getItem('token')).toBeNull()
  open.mockRestore()
})
