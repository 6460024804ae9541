import { addEventListener, type NetInfoState } from '@react-native-community/netinfo'
import { AppState } from 'react-native'
import { DdpClient, subscriptionKey } from './DdpClient'

/** The server's end of one connection. */
class FakeSocket {
  static latest: FakeSocket
  readonly heard: Record<string, unknown>[] = []
  onopen?: () => void
  onmessage?: (event: { data: string }) => void
  onclose?: () => void

  constructor() {
    FakeSocket.latest = this
  }

  send(text: string) {
    this.heard.push(JSON.parse(text))
  }

  close() {}

  say(...messages: object[]) {
    for (const message of messages) this.onmessage?.({ data: JSON.stringify(message) })
  }
}

const added = (id: string) => ({
  msg: 'added',
  collection: 'chat',
  id,
  fields: { at: { $date: 5 } },
})

const main = subscriptionKey('main', [{ userId: 'an' }])

let disconnect: () => void

function connect() {
  const client = new DdpClient(() => {
    client.call('login', 'token').catch(() => undefined)
  })
  disconnect = client.connect('wss://money.test/websocket')
  return client
}

beforeEach(() => {
  jest.useFakeTimers()
  Object.assign(globalThis, { WebSocket: FakeSocket })
})

afterEach(() => {
  disconnect()
  jest.useRealTimers()
})

test('a connection logs in, subscribes once for equal readers, and then makes the calls that waited', () => {
  const client = connect()
  client.call('verifyEmail', 't').catch(() => undefined)
  client.subscribe(main)
  const leave = client.subscribe(main)
  leave()
  FakeSocket.latest.say({ msg: 'connected' })
  expect(FakeSocket.latest.heard).toMatchObject([
    { msg: 'method', method: 'login', params: ['token'] },
    { msg: 'sub', name: 'main', params: [{ userId: 'an' }] },
    { msg: 'method', method: 'verifyEmail', params: ['t'] },
  ])
})

test('a call answers with the result, or fails with the reason of the server or the lost connection', async () => {
  const client = connect()
  FakeSocket.latest.say({ msg: 'connected' })
  const calls = ['a', 'b', 'c'].map((name) => client.call(name).catch(({ message }) => message))
  const [first, second] = FakeSocket.latest.heard.slice(1)
  FakeSocket.latest.say(
    { msg: 'result', id: first?.id, result: { url: 'u' } },
    { msg: 'result', id: second?.id, error: { error: 403, reason: 'Incorrect password' } },
  )
  FakeSocket.latest.onclose?.()
  expect(await Promise.all(calls)).toEqual([
    { url: 'u' },
    'Incorrect password',
    'The server cannot be reached',
  ])
})

test('after a lost connection the old records stay until the new ones are complete', () => {
  const client = connect()
  client.subscribe(main)
  const answer = () => ({ msg: 'ready', subs: [FakeSocket.latest.heard[1]?.id] })
  const ids = () => client.list('chat').map(({ _id }) => _id)
  FakeSocket.latest.say({ msg: 'connected' }, added('1'), added('2'))
  jest.advanceTimersByTime(100)
  expect([client.isReady(main), ids()]).toEqual([false, []])
  FakeSocket.latest.say(answer())
  jest.advanceTimersByTime(100)
  expect([client.isReady(main), ids()]).toEqual([true, ['1', '2']])
  expect(client.list('chat')[0]?.at).toEqual(new Date(5))

  const lost = FakeSocket.latest
  lost.onclose?.()
  jest.advanceTimersByTime(2000)
  expect(FakeSocket.latest).not.toBe(lost)
  FakeSocket.latest.say({ msg: 'connected' }, added('2'))
  jest.advanceTimersByTime(100)
  expect([client.isReady(main), ids()]).toEqual([true, ['1', '2']])
  FakeSocket.latest.say(answer())
  jest.advanceTimersByTime(100)
  expect(ids()).toEqual(['2'])
})

test('a connection on which the server falls silent is given up', () => {
  connect()
  const silent = FakeSocket.latest
  silent.say({ msg: 'connected' })
  silent.say({ msg: 'result', id: silent.heard[0]?.id })
  jest.advanceTimersByTime(50_000)
  silent.say({ msg: 'ping', id: 'p' })
  expect(silent.heard).toContainEqual({ msg: 'pong', id: 'p' })
  jest.advanceTimersByTime(50_000)
  expect(FakeSocket.latest).toBe(silent)
  jest.advanceTimersByTime(20_000)
  expect(FakeSocket.latest).not.toBe(silent)
})

test('a connection that is asked whether it is there is given up soon when it says nothing', async () => {
  const client = connect()
  const socket = FakeSocket.latest
  socket.say({ msg: 'connected' })
  socket.say({ msg: 'result', id: socket.heard[0]?.id })
  const isHeard = client.isAlive()
  socket.say({ msg: 'pong' })
  jest.advanceTimersByTime(2000)
  expect(await isHeard).toBe(true)
  jest.advanceTimersByTime(20_000)
  expect(FakeSocket.latest).toBe(socket)

  const isStillHeard = client.isAlive()
  jest.advanceTimersByTime(12_000)
  expect(await isStillHeard).toBe(false)
  expect(FakeSocket.latest).not.toBe(socket)
})

test('a slow server is waited for, one that leaves a call without an answer is given up', async () => {
  const client = connect()
  const busy = FakeSocket.latest
  jest.advanceTimersByTime(20_000)
  busy.say({ msg: 'connected' })
  busy.say({ msg: 'result', id: busy.heard[0]?.id })
  const call = client.call('changePassword')
  jest.advanceTimersByTime(20_000)
  expect(FakeSocket.latest).toBe(busy)
  jest.advanceTimersByTime(15_000)
  await expect(call).rejects.toThrow('The server cannot be reached')
})

test('a photo may take longer than other calls, for slow lines', () => {
  const client = connect()
  const slow = FakeSocket.latest
  slow.say({ msg: 'connected' })
  client.call('awsUploadPhoto', 'A'.repeat(300_000)).catch(() => undefined)
  jest.advanceTimersByTime(10_000)
  slow.say({ msg: 'ping', id: 'p' })
  jest.advanceTimersByTime(60_000)
  expect(FakeSocket.latest).toBe(slow)
  jest.advanceTimersByTime(20_000)
  expect(FakeSocket.latest).not.toBe(slow)
})

test('a lost network fails the calls at once, and its return opens a new connection', async () => {
  const [reportNetwork] = jest.mocked(addEventListener).mock.calls[0] ?? []
  const report = (isConnected: boolean) => reportNetwork?.({ isConnected } as NetInfoState)
  const client = connect()
  const old = FakeSocket.latest
  old.say({ msg: 'connected' })
  const call = client.call('changePassword')
  report(false)
  await expect(call).rejects.toThrow('The server cannot be reached')
  report(true)
  expect(FakeSocket.latest).not.toBe(old)
})

test('a device that has slept does not trust its connection', () => {
  const listen = jest.spyOn(AppState, 'addEventListener')
  connect()
  const old = FakeSocket.latest
  old.say({ msg: 'connected' })
  jest.setSystemTime(Date.now() + 120_000)
  listen.mock.lastCall?.[1]('active')
  expect(FakeSocket.latest).not.toBe(old)
})
