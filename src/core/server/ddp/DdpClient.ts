import { listenAppState } from '@/core/platform/appState'
import { listenNetwork } from '@/core/platform/network'
import { ServerError } from '@/core/server/ServerError'
import { LiveDocuments } from './LiveDocuments'
import {
  type DocumentMessage,
  parseMessage,
  type ResultMessage,
  type ServerMessage,
} from './messages'

interface Call {
  /** As it travels. */
  message: string
  resolve: (result: unknown) => void
  reject: (error: Error) => void
}

interface Subscription {
  id: string
  users: number
  /** The server has sent all it holds. */
  isAnswered: boolean
  /** So have readers seen it. A lost connection does not take that back. */
  isReady: boolean
}

/**
 * How long the server may say nothing: while somebody waits for the connection or for an answer, which a
 * busy server takes its time for, and otherwise when it pings twice a minute.
 */
const ANSWER_LIMIT = 30_000
const SILENCE_LIMIT = 60_000

/** A server that is there answers a ping at once, but for a slow line. */
const PING_LIMIT = 10_000
const AT_ONCE = 1500

/** In characters a millisecond: a photo takes its time to the server, which says nothing meanwhile. */
const SLOWEST_LINE = 8

const SHORTEST_RETRY = 1000
const LONGEST_RETRY = 30_000

/** Records arrive one by one; readers need not redraw for each. */
const PUBLISH_DELAY = 20

/** A subscription's name and parameters as text: equal ones are one on the wire. */
export const subscriptionKey = (name: string, params: readonly unknown[]) =>
  JSON.stringify([name, ...params])

/**
 * The live connection. It opens itself again whenever it is lost and then subscribes to everything
 * anew; a call that was under way fails, since nobody knows whether the server has heard it.
 */
export class DdpClient {
  private readonly greet: () => void
  private readonly documents = new LiveDocuments()
  private readonly calls = new Map<string, Call>()
  private readonly subscriptions = new Map<string, Subscription>()
  private readonly readers = new Set<() => void>()

  private address: string | undefined
  private socket: WebSocket | undefined
  private isConnected = false
  private lastId = 0
  private retryDelay = SHORTEST_RETRY
  private retry: ReturnType<typeof setTimeout> | undefined
  private silence: ReturnType<typeof setTimeout> | undefined
  private silentUntil = 0
  private heardWords = 0
  private publishing: ReturnType<typeof setTimeout> | undefined
  /** What a new connection has told so far. The old records stay until it has told everything. */
  private arriving: DocumentMessage[] | undefined

  /** `greet` speaks first on every new connection. */
  constructor(greet: () => void) {
    this.greet = greet
  }

  /** Stays connected to the address from now on; call the answer to stop. */
  connect(address: string): () => void {
    this.address = address
    this.open()
    const stopNetwork = listenNetwork(({ isConnected }) => {
      if (isConnected) this.wake()
      // Nothing closes by itself without a network, and its calls would wait for an answer.
      else if (this.socket) this.lose()
    })
    const stopAppState = listenAppState((state) => state === 'active' && this.wake())
    return () => {
      stopNetwork()
      stopAppState()
      this.address = undefined
      this.lose()
      clearTimeout(this.retry)
    }
  }

  call(method: string, ...params: unknown[]): Promise<unknown> {
    return new Promise((resolve, reject) => {
      const id = this.newId()
      const message = JSON.stringify({ msg: 'method', id, method, params })
      this.calls.set(id, { message, resolve, reject })
      if (!this.isConnected) {
        this.open()
        return
      }
      this.socket?.send(message)
      this.expectWord(this.patience)
    })
  }

  /**
   * Whether the server answers at once. One that does not is soon given up: a dead network closes nothing by
   * itself, and would otherwise be noticed a minute later.
   */
  async isAlive(): Promise<boolean> {
    if (!this.isConnected) return false
    const heardBefore = this.heardWords
    this.send({ msg: 'ping', id: this.newId() })
    // What a call sends takes its time, and the ping waits behind it.
    if (this.calls.size === 0) this.expectWord(PING_LIMIT)
    await new Promise((resolve) => setTimeout(resolve, AT_ONCE))
    return this.heardWords > heardBefore
  }

  /** Call the answer to end the subscription. */
  subscribe(key: string): () => void {
    const subscription = this.subscriptions.get(key) ?? this.addSubscription(key)
    subscription.users += 1
    return () => {
      subscription.users -= 1
      if (subscription.users > 0) return
      this.subscriptions.delete(key)
      if (this.isConnected) this.send({ msg: 'unsub', id: subscription.id })
      this.settle()
    }
  }

  isReady(key: string): boolean {
    return this.subscriptions.get(key)?.isReady ?? false
  }

  list(collection: string) {
    return this.documents.list(collection)
  }

  /** Tells of every change of records and of readiness; call the answer to stop. */
  readonly listen = (reader: () => void) => {
    this.readers.add(reader)
    return () => this.readers.delete(reader)
  }

  private newId(): string {
    this.lastId += 1
    return String(this.lastId)
  }

  private send(message: object) {
    this.socket?.send(JSON.stringify(message))
  }

  /** The server may be in reach again. Timers stood still while the device slept. */
  private wake() {
    if (this.socket && Date.now() > this.silentUntil) this.lose()
    this.retryDelay = SHORTEST_RETRY
    this.open()
  }

  private open() {
    if (this.socket || this.address === undefined) return
    clearTimeout(this.retry)
    // A phone's socket takes down the whole app when it is given no address.
    if (!this.address) {
      this.lose()
      return
    }
    try {
      this.socket = new WebSocket(this.address)
    } catch {
      this.lose()
      return
    }
    this.socket.onopen = () => this.send({ msg: 'connect', version: '1', support: ['1'] })
    this.socket.onmessage = ({ data }) => this.receive(parseMessage(data))
    this.socket.onclose = () => this.lose()
    this.expectWord(ANSWER_LIMIT)
  }

  private get patience() {
    const lengths = [...this.calls.values()].map(({ message }) => message.length)
    if (lengths.length === 0) return SILENCE_LIMIT
    return ANSWER_LIMIT + Math.max(...lengths) / SLOWEST_LINE
  }

  /** A dead network closes nothing by itself. */
  private expectWord(limit: number) {
    this.silentUntil = Date.now() + limit
    clearTimeout(this.silence)
    this.silence = setTimeout(() => this.lose(), limit)
  }

  private lose() {
    clearTimeout(this.silence)
    if (this.socket) {
      this.socket.onopen = null
      this.socket.onmessage = null
      this.socket.onclose = null
      this.socket.close()
    }
    this.socket = undefined
    this.isConnected = false

    const lost = [...this.calls.values()]
    this.calls.clear()
    for (const { reject } of lost) reject(new Error('The server cannot be reached'))

    clearTimeout(this.retry)
    this.retry = setTimeout(() => this.open(), this.retryDelay)
    this.retryDelay = Math.min(this.retryDelay * 2, LONGEST_RETRY)
  }

  private receive(message: ServerMessage) {
    this.heardWords += 1
    this.take(message)
    this.expectWord(this.patience)
  }

  private take(message: ServerMessage) {
    switch (message.msg) {
      case 'connected':
        this.begin()
        break
      case 'ping':
        this.send({ msg: 'pong', id: message.id })
        break
      case 'result':
        this.finish(message)
        break
      case 'ready':
        this.answer(message.subs)
        break
      case 'nosub':
        this.answer([message.id])
        break
      case 'added':
      case 'changed':
      case 'removed':
        if (this.arriving) this.arriving.push(message)
        else this.documents.apply(message)
        this.settle()
        break
    }
  }

  private begin() {
    this.isConnected = true
    this.retryDelay = SHORTEST_RETRY
    this.arriving = []
    const waiting = [...this.calls.values()]
    this.greet()
    for (const [key, subscription] of this.subscriptions) {
      subscription.isAnswered = false
      this.sendSubscription(key, subscription)
    }
    for (const { message } of waiting) this.socket?.send(message)
    this.settle()
  }

  private finish({ id, result, error }: ResultMessage) {
    const call = this.calls.get(id)
    this.calls.delete(id)
    if (error) call?.reject(new ServerError(error.reason ?? error.message ?? '', error.error))
    else call?.resolve(result)
  }

  private addSubscription(key: string): Subscription {
    const subscription = { id: this.newId(), users: 0, isAnswered: false, isReady: false }
    this.subscriptions.set(key, subscription)
    if (this.isConnected) this.sendSubscription(key, subscription)
    return subscription
  }

  private sendSubscription(key: string, { id }: Subscription) {
    const [name, ...params] = JSON.parse(key)
    this.send({ msg: 'sub', id, name, params })
  }

  private answer(ids: string[]) {
    for (const subscription of this.subscriptions.values()) {
      if (ids.includes(subscription.id)) subscription.isAnswered = true
    }
    this.settle()
  }

  private settle() {
    if (this.arriving) {
      const isComplete = [...this.subscriptions.values()].every(({ isAnswered }) => isAnswered)
      if (!isComplete) return
      this.documents.clear()
      for (const message of this.arriving) this.documents.apply(message)
      this.arriving = undefined
    }
    this.publishing ??= setTimeout(() => this.publish(), PUBLISH_DELAY)
  }

  private publish() {
    this.publishing = undefined
    if (this.arriving) return
    this.documents.publish()
    for (const subscription of this.subscriptions.values()) {
      subscription.isReady ||= subscription.isAnswered
    }
    for (const reader of this.readers) reader()
  }
}
