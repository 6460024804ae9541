import type { Socket } from 'node:net'
import { setImmediate as nextTurn } from 'node:timers/promises'
import EJSON from 'ejson'
import type { WebSocket } from 'ws'
import { type Account, toUserView } from '../accounts/account.ts'
import { runInTransaction } from '../base/database.ts'
import { MAX_TEXT_LENGTH, parseFields, parseText } from '../base/parseUnknown.ts'
import { Refusal, refuse, toRefusal } from '../base/refusal.ts'
import { createId } from '../base/secrets.ts'
import { liveMethods } from '../methods.ts'
import { publications } from '../publications.ts'
import { DocumentStore } from './documentStore.ts'
import type { LiveDocument } from './liveDocument.ts'
import { getSessionAccount, type Session } from './session.ts'

export interface Connection {
  getAccountId: () => string | undefined
  /** Sends the client all changes in the data that it subscribes to. */
  refresh: () => void
  /** Resolves when all received messages are processed. */
  finish: () => Promise<void>
}

/** Limits the subscriptions of one client. Each open chat screen of the app needs six. */
const MAX_SUBSCRIPTIONS = 50
const PING_INTERVAL = 25_000

const toError = ({ code, reason }: Refusal) => ({
  isClientSafe: true,
  error: code,
  reason,
  message: `${reason} [${code}]`,
  errorType: 'Meteor.Error',
})

/**
 * Returns the documents of a subscription. If an error occurs, returns an empty list, because the app would
 * show a loading indicator forever.
 */
function readSubscription(account: Account, subscription: string): LiveDocument[] {
  const [name, ...params] = JSON.parse(subscription)
  try {
    return publications.get(name)?.(account, ...params) ?? []
  } catch (error) {
    toRefusal(error)
    return []
  }
}

/** Limits the length of messages, except for those that upload a picture. */
const MAX_MESSAGE_LENGTH = 16 * 1024

/** Matches the base64 data of a picture in a message. */
const PICTURE_BYTES = /"\$binary":"[\w+/=]*"/

const decodeMessage = (text: string) => parseFields(EJSON.parse(text))

/** Whether a message uploads a picture. Removes the picture before parsing the rest of the message, to save time. */
function isPictureUpload(text: string) {
  const rest = text.replace(PICTURE_BYTES, '"$binary":""')
  if (rest.length > MAX_MESSAGE_LENGTH) return false
  const { msg, method } = decodeMessage(rest)
  return msg === 'method' && method === 'awsUploadPhoto'
}

/**
 * Parses a message from a client. Returns an empty object if the message is invalid or too long, because
 * parsing a very long message would block the server. Only picture uploads may be longer.
 *
 * Errors are not logged, because the message can contain a login token.
 */
function parseMessage(text: string): Record<string, unknown> {
  try {
    return text.length <= MAX_MESSAGE_LENGTH || isPictureUpload(text) ? decodeMessage(text) : {}
  } catch {
    return {}
  }
}

/**
 * Handles the live connection of one client. The client's messages are processed one at a time, in order. `stream` is
 * the network socket below the WebSocket.
 */
export function handleConnection(socket: WebSocket, stream: Socket, origin: string): Connection {
  const session: Session = { token: null, origin }
  /** Maps the id of each subscription to its name and parameters, as JSON. */
  const subscriptions = new Map<string, string>()
  /** Caches the documents of each subscription until data changes. */
  const cache = new Map<string, LiveDocument[]>()
  const store = new DocumentStore()
  let accountId: string | undefined

  const send = (message: object) => socket.send(EJSON.stringify(message))

  /** Returns the signed-in user and the current documents of all subscriptions. */
  function readDocuments(): LiveDocument[] {
    const account = getSessionAccount(session)
    accountId = account?._id
    if (!account) return []
    // Some clients read the user's id from this document instead of the answer to their login.
    const { emails, profile, language } = toUserView(account)
    const user = { collection: 'users', id: account._id, fields: { emails, profile, language } }
    // Several screens can have the same subscription. Read its documents only once.
    const distinct = new Set(subscriptions.values())
    for (const subscription of distinct) {
      if (!cache.has(subscription)) cache.set(subscription, readSubscription(account, subscription))
    }
    return [user, ...[...distinct].flatMap((subscription) => cache.get(subscription) ?? [])]
  }

  function refresh() {
    cache.clear()
    sendChanges()
  }

  function sendChanges() {
    // Running all queries in one transaction takes half the time.
    for (const message of store.update(runInTransaction(readDocuments))) send(message)
    // The login token is no longer valid, for example after a password change. The client notices this when it
    // reconnects and its login is refused.
    if (session.token && !getSessionAccount(session)) socket.close()
  }

  async function callMethod(id: string, name: string, params: unknown[]) {
    let answer: object
    try {
      const method = liveMethods.get(name) ?? refuse('Not found')
      answer = { result: await method(session, ...params) }
    } catch (error) {
      const refusal = toRefusal(error)
      // After any other error, the client would assume a temporary problem and repeat the login.
      answer = { error: toError(name === 'login' ? new Refusal('Login failed') : refusal) }
    }
    refresh()
    send({ msg: 'result', id, ...answer })
    send({ msg: 'updated', methods: [id] })
  }

  async function handleMessage(message: Record<string, unknown>) {
    if (message.msg === 'connect') return send({ msg: 'connected', session: createId() })
    if (message.msg === 'ping') return send({ msg: 'pong', id: message.id })
    if (message.msg === 'pong') return

    const id = parseText(message.id)
    const params = Array.isArray(message.params) ? message.params : []
    if (message.msg === 'method') await callMethod(id, parseText(message.method), params)
    if (message.msg === 'sub') {
      const subscription = JSON.stringify([message.name, ...params])
      // Ignore long subscriptions, because their parameters are parsed again after every change.
      const isShort = subscription.length <= MAX_TEXT_LENGTH
      if (isShort && subscriptions.size < MAX_SUBSCRIPTIONS) subscriptions.set(id, subscription)
      sendChanges()
      send({ msg: 'ready', subs: [id] })
    }
    if (message.msg === 'unsub') {
      subscriptions.delete(id)
      sendChanges()
      // Answer even if the subscription is unknown, because the client repeats
      // the request until it receives an answer.
      send({ msg: 'nosub', id })
    }
  }

  let queue = Promise.resolve()
  let queuedCount = 0
  socket.on('message', (data) => {
    queuedCount += 1
    // Stop reading while messages are queued. Otherwise, a client could fill the memory with them.
    socket.pause()
    queue = queue
      .then(() => handleMessage(parseMessage(String(data))))
      .catch((error) => console.error('Unreadable message of a client:', toRefusal(error).reason))
      // Let the server answer other clients before the next message.
      .then(() => nextTurn())
      .then(() => {
        queuedCount -= 1
        if (queuedCount === 0) socket.resume()
      })
  })

  let bytesAtLastPing = 0
  const heartbeat = setInterval(() => {
    // Any data counts as an answer to the last ping, because a pong must wait while the client uploads a photo.
    if (stream.bytesRead === bytesAtLastPing) return socket.terminate()
    bytesAtLastPing = stream.bytesRead
    send({ msg: 'ping', id: createId() })
  }, PING_INTERVAL).unref()
  socket.on('close', () => clearInterval(heartbeat))
  socket.on('error', () => socket.terminate())

  return { getAccountId: () => accountId, refresh, finish: () => queue }
}
