import { subscribeToAppState } from '@/core/platform/appState'
import { subscribeToNetwork } from '@/core/platform/network'
import { ServerError } from '@/core/server/ServerError'
import { LiveDocuments } from './LiveDocuments'
import {
  type DocumentMessage,
  parseMessage,
  type ResultMessage,
  type ServerMessage,
} from './messages'

interface Call {
  /** The message as JSON. */
  message: string
  resolve: (result: unknown) => void
  reject: (error: Error) => void
}

interface Subscription {
  id: string
  subscriberCount: number
  /** Whether the server has sent all records since the last connect. */
  isAnswered: boolean
  /** Whether all records have been passed to the listeners. Stays true when the connection is lost. */
  isReady: boolean
}

/**
 * How long the client waits for a message while it is connecting or a call is pending, in milliseconds. It then
 * reconnects.
 */
const ANSWER_TIMEOUT = 30_000
/** How long the client waits while nothing is pending. The server sends a ping twice a minute. */
const IDLE_TIMEOUT = 60_000

/** How long to wait for the answer to a ping before reconnecting. */
const PING_TIMEOUT = 10_000
/** How long `isAlive` waits for an answer, in milliseconds. */
const ALIVE_TIMEOUT = 1500

/**
 * The slowest expected upload, in characters per millisecond. The server sends nothing while it receives a
 * photo, so a long message needs a longer timeout.
 */
const MIN_UPLOAD_SPEED = 8

const MIN_RETRY_DELAY = 1000
const MAX_RETRY_DELAY = 30_000

/**
 * Records arrive one by one. After this delay, in milliseconds, they are published together, so that
 * listeners render only once.
 */
const PUBLISH_DELAY = 20

/**
 * Returns the key of a subscription. Components that subscribe with the same name and params share one
 * subscription on the server.
 */
export const createSubscriptionKey = (name: string, params: readonly unknown[]) =>
  JSON.stringify([name, ...params])

/**
 * The live connection, through which the server pushes changes. If it is lost, the client reconnects and
 * subscribes again. Pending calls are rejected instead of repeated, because the server may already have
 * processed them.
 */
export class DdpClient {
  private readonly onConnect: () => void
  private readonly documents = new LiveDocuments()
  private readonly calls = new Map<string, Call>()
  private readonly subscriptions = new Map<string, Subscription>()
  private readonly listeners = new Set<() => void>()

  private address: string | undefined
  private socket: WebSocket | undefined
  private isConnected = false
  private lastId = 0
  private retryDelay = MIN_RETRY_DELAY
  private retryTimer: ReturnType<typeof setTimeout> | undefined
  private silenceTimer: ReturnType<typeof setTimeout> | undefined
  private silenceDeadline = 0
  private receivedCount = 0
  private publishTimer: ReturnType<typeof setTimeout> | undefined
  /**
   * The records received since a reconnect. They replace all earlier records once every subscription is
   * complete.
   */
  private newMessages: DocumentMessage[] | undefined

  /** `onConnect` runs on every new connection, before any subscription or call is sent. */
  constructor(onConnect: () => void) {
    this.onConnect = onConnect
  }

  /** Connects to the URL, and reconnects until the returned function is called. */
  connect(address: string): () => void {
    this.address = address
    this.openSocket()
    const stopNetwork = subscribeToNetwork(({ isConnected }) => {
      if (isConnected) this.reconnect()
      // A socket does not notice that the network is gone. Close it, so that pending calls fail now and not
      // after the timeout.
      else if (this.socket) this.dropConnection()
    })
    const stopAppState = subscribeToAppState((state) => state === 'active' && this.reconnect())
    return () => {
      stopNetwork()
      stopAppState()
      this.address = undefined
      this.dropConnection()
      clearTimeout(this.retryTimer)
    }
  }

  call(method: string, ...params: unknown[]): Promise<unknown> {
    return new Promise((resolve, reject) => {
      const id = this.createId()
      const message = JSON.stringify({ msg: 'method', id, method, params })
      this.calls.set(id, { message, resolve, reject })
      if (!this.isConnected) {
        this.openSocket()
        return
      }
      this.socket?.send(message)
      this.restartSilenceTimer(this.silenceLimit)
    })
  }

  /**
   * Pings the server and returns whether it answers quickly. If it does not answer at all, the client
   * reconnects. Without the ping, a broken connection could go unnoticed for a minute.
   */
  async isAlive(): Promise<boolean> {
    if (!this.isConnected) return false
    const countBefore = this.receivedCount
    this.send({ msg: 'ping', id: this.createId() })
    // A pending call already has its own timeout, and the ping may have to wait until a long call has been
    // sent.
    if (this.calls.size === 0) this.restartSilenceTimer(PING_TIMEOUT)
    await new Promise((resolve) => setTimeout(resolve, ALIVE_TIMEOUT))
    return this.receivedCount > countBefore
  }

  /**
   * Adds a subscriber. `key` comes from `createSubscriptionKey`. Returns a function that removes the
   * subscriber.
   */
  subscribe(key: string): () => void {
    const subscription = this.subscriptions.get(key) ?? this.addSubscription(key)
    subscription.subscriberCount += 1
    return () => {
      subscription.subscriberCount -= 1
      if (subscription.subscriberCount > 0) return
      this.subscriptions.delete(key)
      if (this.isConnected) this.send({ msg: 'unsub', id: subscription.id })
      this.schedulePublish()
    }
  }

  /** Whether all records of a subscription have arrived. */
  isReady(key: string): boolean {
    return this.subscriptions.get(key)?.isReady ?? false
  }

  list(collection: string) {
    return this.documents.list(collection)
  }

  /**
   * Calls the listener when records change or a subscription becomes ready. Returns a function that removes
   * the listener.
   */
  readonly listen = (listener: () => void) => {
    this.listeners.add(listener)
    return () => this.listeners.delete(listener)
  }

  private createId(): string {
    this.lastId += 1
    return String(this.lastId)
  }

  private send(message: object) {
    this.socket?.send(JSON.stringify(message))
  }

  /**
   * Connects immediately instead of after the retry delay. Timers stop while the device sleeps, so this also
   * replaces a connection whose timeout has passed in the meantime.
   */
  private reconnect() {
    if (this.socket && Date.now() > this.silenceDeadline) this.dropConnection()
    this.retryDelay = MIN_RETRY_DELAY
    this.openSocket()
  }

  private openSocket() {
    if (this.socket || this.address === undefined) return
    clearTimeout(this.retryTimer)
    // On phones, opening a WebSocket with an empty URL crashes the app.
    if (!this.address) {
      this.dropConnection()
      return
    }
    try {
      this.socket = new WebSocket(this.address)
    } catch {
      this.dropConnection()
      return
    }
    this.socket.onopen = () => this.send({ msg: 'connect', version: '1', support: ['1'] })
    this.socket.onmessage = ({ data }) => this.receive(parseMessage(data))
    this.socket.onclose = () => this.dropConnection()
    this.restartSilenceTimer(ANSWER_TIMEOUT)
  }

  /**
   * How long the server may send nothing before the client reconnects. The limit is longer while a photo is
   * being uploaded.
   */
  private get silenceLimit() {
    const lengths = [...this.calls.values()].map(({ message }) => message.length)
    if (lengths.length === 0) return IDLE_TIMEOUT
    return ANSWER_TIMEOUT + Math.max(...lengths) / MIN_UPLOAD_SPEED
  }

  /**
   * Reconnects if the server sends nothing within the limit. A broken connection does not close by itself.
   */
  private restartSilenceTimer(limit: number) {
    this.silenceDeadline = Date.now() + limit
    clearTimeout(this.silenceTimer)
    this.silenceTimer = setTimeout(() => this.dropConnection(), limit)
  }

  /** Closes the connection, rejects pending calls and schedules the next attempt to connect. */
  private dropConnection() {
    clearTimeout(this.silenceTimer)
    if (this.socket) {
      this.socket.onopen = null
      this.socket.onmessage = null
      this.socket.onclose = null
      this.socket.close()
    }
    this.socket = undefined
    this.isConnected = false

    const lostCalls = [...this.calls.values()]
    this.calls.clear()
    for (const { reject } of lostCalls) reject(new Error('The server cannot be reached'))

    clearTimeout(this.retryTimer)
    this.retryTimer = setTimeout(() => this.openSocket(), this.retryDelay)
    this.retryDelay = Math.min(this.retryDelay * 2, MAX_RETRY_DELAY)
  }

  private receive(message: ServerMessage) {
    this.receivedCount += 1
    this.handleMessage(message)
    this.restartSilenceTimer(this.silenceLimit)
  }

  private handleMessage(message: ServerMessage) {
    switch (message.msg) {
      case 'connected':
        this.handleConnected()
        break
      case 'ping':
        this.send({ msg: 'pong', id: message.id })
        break
      case 'result':
        this.handleResult(message)
        break
      case 'ready':
        this.markAnswered(message.subs)
        break
      case 'nosub':
        this.markAnswered([message.id])
        break
      case 'added':
      case 'changed':
      case 'removed':
        if (this.newMessages) this.newMessages.push(message)
        else this.documents.apply(message)
        this.schedulePublish()
        break
    }
  }

  private handleConnected() {
    this.isConnected = true
    this.retryDelay = MIN_RETRY_DELAY
    this.newMessages = []
    const pendingCalls = [...this.calls.values()]
    this.onConnect()
    for (const [key, subscription] of this.subscriptions) {
      subscription.isAnswered = false
      this.sendSubscription(key, subscription)
    }
    for (const { message } of pendingCalls) this.socket?.send(message)
    this.schedulePublish()
  }

  private handleResult({ id, result, error }: ResultMessage) {
    const call = this.calls.get(id)
    this.calls.delete(id)
    if (error) call?.reject(new ServerError(error.reason ?? error.message ?? '', error.error))
    else call?.resolve(result)
  }

  private addSubscription(key: string): Subscription {
    const subscription = {
      id: this.createId(),
      subscriberCount: 0,
      isAnswered: false,
      isReady: false,
    }
    this.subscriptions.set(key, subscription)
    if (this.isConnected) this.sendSubscription(key, subscription)
    return subscription
  }

  private sendSubscription(key: string, { id }: Subscription) {
    const [name, ...params] = JSON.parse(key)
    this.send({ msg: 'sub', id, name, params })
  }

  private markAnswered(ids: string[]) {
    for (const subscription of this.subscriptions.values()) {
      if (ids.includes(subscription.id)) subscription.isAnswered = true
    }
    this.schedulePublish()
  }

  /**
   * Passes changes to the listeners after a short delay. After a reconnect, first waits until all
   * subscriptions are complete.
   */
  private schedulePublish() {
    if (this.newMessages) {
      const isComplete = [...this.subscriptions.values()].every(({ isAnswered }) => isAnswered)
      if (!isComplete) return
      this.documents.clear()
      for (const message of this.newMessages) this.documents.apply(message)
      this.newMessages = undefined
    }
    this.publishTimer ??= setTimeout(() => this.publish(), PUBLISH_DELAY)
  }

  private publish() {
    this.publishTimer = undefined
    if (this.newMessages) return
    this.documents.publish()
    for (const subscription of this.subscriptions.values()) {
      subscription.isReady ||= subscription.isAnswered
    }
    for (const listener of this.listeners) listener()
  }
}
