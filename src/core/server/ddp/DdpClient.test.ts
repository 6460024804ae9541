/*
 * Tests `DdpClient` against a fake socket that records what the client sends and delivers the
 * server's messages on demand. Fake timers replace the clock, so a timeout passes only when a test
 * advances it. A reconnect shows as a different object in `FakeSocket.latest`. No test fires
 * `onopen`, so the `connect` message is not recorded and the login comes first in `received`.
 */
import { addEventListener, type NetInfoState } from '@react-native-community/netinfo'
import { AppState } from 'react-native'
import { createSubscriptionKey, DdpClient } from './DdpClient'

/** Replaces `WebSocket` and plays the role of the server. */
class FakeSocket {
  static latest: FakeSocket
  readonly received: Record<string, unknown>[] = []
  onopen?: () => void
  onmessage?: (event: { data: string }) => void
  onclose?: () => void

  constructor() {
    FakeSocket.latest = this
  }

  send(text: string) {
    this.received.push(JSON.parse(text))
  }

  /**
   * Fires no `onclose`, because the client detaches its handlers and resets its own state when it
   * drops a socket.
   */
  close() {}

  respond(...messages: object[]) {
    for (const message of messages) this.onmessage?.({ data: JSON.stringify(message) })
  }
}

const added = (id: string) => ({
  msg: 'added',
  collection: 'chat',
  id,
  fields: { at: { $date: 5 } },
})

const main = createSubscriptionKey('main', [{ userId: 'an' }])

let disconnect: () => void

function connect() {
  const client = new DdpClient(() => {
    // Disconnecting rejects a login that is still pending, so the rejection must be caught.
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

test('logs in, then sends one subscription for equal keys, then the pending calls', () => {
  const client = connect()
  // Called first but expected last: calls made before the connection is ready wait until the login
  // and the subscriptions have been sent.
  client.call('verifyEmail', 't').catch(() => undefined)
  client.subscribe(main)
  const leave = client.subscribe(main)
  // One of the two subscribers remains, so the subscription must still be sent.
  leave()
  FakeSocket.latest.respond({ msg: 'connected' })
  expect(FakeSocket.latest.received).toMatchObject([
    { msg: 'method', method: 'login', params: ['token'] },
    { msg: 'sub', name: 'main', params: [{ userId: 'an' }] },
    { msg: 'method', method: 'verifyEmail', params: ['t'] },
  ])
})

test('a call resolves with the result, or rejects with the server’s reason or the lost connection', async () => {
  const client = connect()
  FakeSocket.latest.respond({ msg: 'connected' })
  const calls = ['a', 'b', 'c'].map((name) => client.call(name).catch(({ message }) => message))
  // Skips the login. The third call gets no answer, so closing the socket rejects it.
  const [first, second] = FakeSocket.latest.received.slice(1)
  FakeSocket.latest.respond(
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

test('keeps the old records after a reconnect until all new ones have arrived', () => {
  const client = connect()
  client.subscribe(main)
  // Index 1 is the subscription, right after the login. It is looked up on each call, because the
  // socket changes during the test.
  const createReadyMessage = () => ({ msg: 'ready', subs: [FakeSocket.latest.received[1]?.id] })
  const ids = () => client.list('chat').map(({ _id }) => _id)
  FakeSocket.latest.respond({ msg: 'connected' }, added('1'), added('2'))
  jest.advanceTimersByTime(100)
  expect([client.isReady(main), ids()]).toEqual([false, []])
  FakeSocket.latest.respond(createReadyMessage())
  jest.advanceTimersByTime(100)
  expect([client.isReady(main), ids()]).toEqual([true, ['1', '2']])
  expect(client.list('chat')[0]?.at).toEqual(new Date(5))

  const lost = FakeSocket.latest
  lost.onclose?.()
  jest.advanceTimersByTime(2000)
  expect(FakeSocket.latest).not.toBe(lost)
  // Record 1 is not sent again, but it stays listed until `ready` arrives, because the client
  // holds back the new messages.
  FakeSocket.latest.respond({ msg: 'connected' }, added('2'))
  jest.advanceTimersByTime(100)
  expect([client.isReady(main), ids()]).toEqual([true, ['1', '2']])
  FakeSocket.latest.respond(createReadyMessage())
  jest.advanceTimersByTime(100)
  expect(ids()).toEqual(['2'])
})

test('reconnects when the server sends nothing for a minute', () => {
  connect()
  const silent = FakeSocket.latest
  silent.respond({ msg: 'connected' })
  // Answers the login. While a call is pending, the limit would be about 30 s instead of 60 s.
  silent.respond({ msg: 'result', id: silent.received[0]?.id })
  jest.advanceTimersByTime(50_000)
  // At 50 s, this moves the deadline from 60 s to 110 s. The socket survives the check at 100 s
  // and has been replaced by 120 s.
  silent.respond({ msg: 'ping', id: 'p' })
  expect(silent.received).toContainEqual({ msg: 'pong', id: 'p' })
  jest.advanceTimersByTime(50_000)
  expect(FakeSocket.latest).toBe(silent)
  jest.advanceTimersByTime(20_000)
  expect(FakeSocket.latest).not.toBe(silent)
})

test('reconnects soon when the server does not answer a ping', async () => {
  const client = connect()
  const socket = FakeSocket.latest
  socket.respond({ msg: 'connected' })
  socket.respond({ msg: 'result', id: socket.received[0]?.id })
  const isAlive = client.isAlive()
  // This raises the count that `isAlive` compares, and replaces the ping's limit of 10 s with the
  // idle limit of 60 s.
  socket.respond({ msg: 'pong' })
  jest.advanceTimersByTime(2000)
  expect(await isAlive).toBe(true)
  jest.advanceTimersByTime(20_000)
  expect(FakeSocket.latest).toBe(socket)

  const isStillAlive = client.isAlive()
  // The connection is dropped after 10 s and the retry follows 1 s later, so 12 s covers both.
  jest.advanceTimersByTime(12_000)
  expect(await isStillAlive).toBe(false)
  expect(FakeSocket.latest).not.toBe(socket)
})

test('waits for a slow server, but reconnects when a call gets no answer', async () => {
  const client = connect()
  const busy = FakeSocket.latest
  jest.advanceTimersByTime(20_000)
  busy.respond({ msg: 'connected' })
  busy.respond({ msg: 'result', id: busy.received[0]?.id })
  const call = client.call('changePassword')
  jest.advanceTimersByTime(20_000)
  expect(FakeSocket.latest).toBe(busy)
  // The call was sent at 20 s, so its limit of 30 s ends just after 50 s. This step reaches 55 s.
  jest.advanceTimersByTime(15_000)
  await expect(call).rejects.toThrow('The server cannot be reached')
})

test('allows more time for uploading a photo', () => {
  const client = connect()
  const slow = FakeSocket.latest
  slow.respond({ msg: 'connected' })
  // 300,000 characters at 8 per millisecond add 37.5 s to the usual 30 s. Counted from the ping at
  // 10 s, the limit ends at about 77.5 s, between the checks at 70 s and 90 s.
  client.call('awsUploadPhoto', 'A'.repeat(300_000)).catch(() => undefined)
  jest.advanceTimersByTime(10_000)
  slow.respond({ msg: 'ping', id: 'p' })
  jest.advanceTimersByTime(60_000)
  expect(FakeSocket.latest).toBe(slow)
  jest.advanceTimersByTime(20_000)
  expect(FakeSocket.latest).not.toBe(slow)
})

test('rejects calls when the network is lost, and reconnects when it is back', async () => {
  const [reportNetwork] = jest.mocked(addEventListener).mock.calls[0] ?? []
  const report = (isConnected: boolean) => reportNetwork?.({ isConnected } as NetInfoState)
  const client = connect()
  const old = FakeSocket.latest
  old.respond({ msg: 'connected' })
  const call = client.call('changePassword')
  report(false)
  await expect(call).rejects.toThrow('The server cannot be reached')
  // The new socket must exist at once, without waiting for the retry delay, so no timer is
  // advanced.
  report(true)
  expect(FakeSocket.latest).not.toBe(old)
})

test('reconnects after the device was asleep', () => {
  const listen = jest.spyOn(AppState, 'addEventListener')
  connect()
  const old = FakeSocket.latest
  old.respond({ msg: 'connected' })
  // Moves the clock without running timers, as sleep does. The client must notice by comparing the
  // time with its deadline.
  jest.setSystemTime(Date.now() + 120_000)
  listen.mock.lastCall?.[1]('active')
  expect(FakeSocket.latest).not.toBe(old)
})
