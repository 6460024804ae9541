/*
 * Tests the browser's item store with simulated tabs in one process. Each tab is a freshly loaded
 * copy of the module with its own unread flag, while the fake database, the channels and the page
 * object are shared.
 */
import 'fake-indexeddb/auto'

const channels = new Set<EventTarget>()

/** Replaces `BroadcastChannel`, because an open channel would prevent Jest from exiting. */
class Channel extends EventTarget {
  constructor() {
    super()
    channels.add(this)
  }
  postMessage() {
    // Delivers synchronously, so the listener counts are settled once a write resolves.
    for (const channel of channels) {
      if (channel !== this) channel.dispatchEvent(new Event('message'))
    }
  }
}

const page = Object.assign(new EventTarget(), { hidden: false })
// Must run before openTab, because the module opens its channel while loading.
Object.assign(globalThis, { BroadcastChannel: Channel, document: page })

/** Simulates another browser tab. It shares only the browser's storage with this one. */
function openTab(): typeof import('./itemStore.web') {
  let tab: typeof import('./itemStore.web') | undefined
  jest.isolateModules(() => {
    tab = require('./itemStore.web')
  })
  if (!tab) throw new Error('The module did not load')
  return tab
}

const toChanges = (changes: Record<string, string | null>) => new Map(Object.entries(changes))

test('tabs keep each other’s items, and are notified of changes when they are visible', async () => {
  const [one, other] = [openTab(), openTab()]
  const listener = jest.fn()
  const stop = one.subscribeToOtherTabs(listener)
  await one.writeItems(toChanges({ a: '1', b: '2' }))
  expect(listener).not.toHaveBeenCalled()

  page.hidden = true
  await other.writeItems(toChanges({ b: null, c: '3' }))
  await other.writeItems(toChanges({ d: '4' }))
  expect(await one.readItems()).toEqual(['1', '3', '4'])
  expect(listener).not.toHaveBeenCalled()
  page.hidden = false
  page.dispatchEvent(new Event('visibilitychange'))
  // Both hidden writes set the same flag, so one call covers them.
  expect(listener).toHaveBeenCalledTimes(1)

  await other.writeItems(toChanges({ 'c 1': '5', 'z 1': '6' }))
  // The unsorted words test the sorting of ranges. Only "c 1" stays: "c" and "d" lack the space
  // after the word, and "a" and "z 1" match neither.
  await other.clearItems(['d', 'c'])
  expect(await one.readItems()).toEqual(['5'])
  await other.clearItems()
  expect(await one.readItems()).toEqual([])
  // One call on becoming visible, plus three for the later write and two clears.
  expect(listener).toHaveBeenCalledTimes(4)
  stop()
})

test('writes with strict durability, so that a power failure loses no confirmed item', async () => {
  const transactions = jest.spyOn(IDBDatabase.prototype, 'transaction')
  await openTab().writeItems(toChanges({ e: '5' }))
  expect(transactions.mock.results[0]?.value.durability).toBe('strict')
})

test('only the first tab knows that no other tab is open', async () => {
  const [one, other] = [openTab(), openTab()]
  // The order matters: the first tab's call leaves a shared lock that the second one meets.
  expect([await one.isOnlyTab(), await other.isOnlyTab()]).toEqual([true, false])
})
