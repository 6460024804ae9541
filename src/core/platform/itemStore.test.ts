import 'fake-indexeddb/auto'

const channels = new Set<EventTarget>()

/** Reaches all other tabs, as the browser's own does; that would keep the test from ending. */
class Channel extends EventTarget {
  constructor() {
    super()
    channels.add(this)
  }
  postMessage() {
    for (const channel of channels) {
      if (channel !== this) channel.dispatchEvent(new Event('message'))
    }
  }
}

const page = Object.assign(new EventTarget(), { hidden: false })
Object.assign(globalThis, { BroadcastChannel: Channel, document: page })

/** Another tab runs the same code, but shares nothing with this one except the browser's storage. */
function openTab(): typeof import('./itemStore.web') {
  let tab: typeof import('./itemStore.web') | undefined
  jest.isolateModules(() => {
    tab = require('./itemStore.web')
  })
  if (!tab) throw new Error('The module did not load')
  return tab
}

const change = (changes: Record<string, string | null>) => new Map(Object.entries(changes))

test('tabs leave each other’s items alone, and hear of them when somebody looks', async () => {
  const [one, other] = [openTab(), openTab()]
  const news = jest.fn()
  const stop = one.listenToOtherTabs(news)
  await one.writeItems(change({ a: '1', b: '2' }))
  expect(news).not.toHaveBeenCalled()

  page.hidden = true
  await other.writeItems(change({ b: null, c: '3' }))
  await other.writeItems(change({ d: '4' }))
  expect(await one.readItems()).toEqual(['1', '3', '4'])
  expect(news).not.toHaveBeenCalled()
  page.hidden = false
  page.dispatchEvent(new Event('visibilitychange'))
  expect(news).toHaveBeenCalledTimes(1)

  await other.writeItems(change({ 'c 1': '5', 'z 1': '6' }))
  await other.removeItems(['d', 'c'])
  expect(await one.readItems()).toEqual(['5'])
  await other.removeItems()
  expect(await one.readItems()).toEqual([])
  expect(news).toHaveBeenCalledTimes(4)
  stop()
})

test('a browser answers only when a power cut undoes nothing of what was said', async () => {
  const transactions = jest.spyOn(IDBDatabase.prototype, 'transaction')
  await openTab().writeItems(change({ e: '5' }))
  expect(transactions.mock.results[0]?.value.durability).toBe('strict')
})

test('a tab knows whether another one is open, and may be sending', async () => {
  const [one, other] = [openTab(), openTab()]
  expect([await one.isOnlyTab(), await other.isOnlyTab()]).toEqual([true, false])
})
