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
  /** Returns the id of the account that is signed in. */
  getAccountId: () => string | undefined
  /** Sends the changes in the data that the client subscribes to. */
  refresh: () => void
}

/** The maximum number of subscriptions per client. Each chat screen of the app has six. */
const MAX_SUBSCRIPTIONS = 50
const PING_INTERVAL = 25_000
const PONG_TIMEOUT = 30_000

const toError = ({ code, reason }: Refusal) => ({
  isClientSafe: true,
  error: code,
  reason,
  message: `${reason} [${code}]`,
  errorType: 'Meteor.Error',
})

/**
 * Returns the documents of a subscription, or none if it fails. After an error the app would show a loader
 * forever.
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

/** The maximum length of a message that does not upload a picture. */
const MAX_MESSAGE_LENGTH = 16 * 1024

/** Matches the bytes of a picture. */
const PICTURE_BYTES = /"\$binary":"[\w+/=]*"/

const decodeMessage = (text: string) => parseFields(EJSON.parse(text))

/** Whether the message uploads a picture. Only decodes the rest of the message, without the bytes. */
function isPictureUpload(text: string) {
  const rest = text.replace(PICTURE_BYTES, '"$binary":""')
  if (rest.length > MAX_MESSAGE_LENGTH) return false
  const { msg, method } = decodeMessage(rest)
  return msg === 'method' && method === 'awsUploadPhoto'
}

/**
 * Parses a message. Returns an empty object if it is invalid, or if it is too long and does not upload a
 * picture: parsing eight megabytes of small arrays would block the server. Errors are not logged, because a
 * message can contain a token.
 */
function parseMessage(text: string): Record<string, unknown> {
  try {
    return text.length <= MAX_MESSAGE_LENGTH || isPictureUpload(text) ? decodeMessage(text) : {}
  } catch {
    return {}
  }
}

/** Handles the live connection of a client. Its messages are handled one after the other. */
export function openConnection(socket: WebSocket, origin: string): Connection {
  const session: Session = { token: null, origin }
  /** The name and parameters of each subscription as JSON, by its id. */
  const subscriptions = new Map<string, string>()
  /** The documents of each subscription, cached until data changes. */
  const cache = new Map<string, LiveDocument[]>()
  const store = new DocumentStore()
  let accountId: string | undefined

  const send = (message: object) => socket.send(EJSON.stringify(message))

  /** Returns all documents that the client should have now. */
  function readDocuments(): LiveDocument[] {
    const account = getSessionAccount(session)
    accountId = account?._id
    if (!account) return []
    // Some clients ignore the answer to their login and get the account's id from this record.
    const { emails, profile, language } = toUserView(account)
    const user = { collection: 'users', id: account._id, fields: { emails, profile, language } }
    // All chat screens have the same subscriptions, so each distinct one is only evaluated once.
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
    // Hundreds of small queries take half the time in one transaction.
    for (const message of store.update(runInTransaction(readDocuments))) send(message)
    // The login has ended, because the password was changed or the account was deleted. The client finds out when it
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
      // If a login fails with any other error, the client assumes a temporary problem and retries.
      answer = { error: toError(name === 'login' ? new Refusal('Login failed') : refusal) }
    }
    refresh()
    send({ msg: 'result', id, ...answer })
    send({ msg: 'updated', methods: [id] })
  }

  async function handleMessage(message: Record<string, unknown>) {
    if (message.msg === 'connect') return send({ msg: 'connected', session: createId() })
    if (message.msg === 'ping') return send({ msg: 'pong', id: message.id })
    if (message.msg === 'pong') {
      clearTimeout(pongTimeout)
      pongTimeout = undefined
      return
    }

    const id = parseText(message.id)
    const params = Array.isArray(message.params) ? message.params : []
    if (message.msg === 'method') await callMethod(id, parseText(message.method), params)
    if (message.msg === 'sub') {
      const subscription = JSON.stringify([message.name, ...params])
      // The parameters are parsed again after every change, so they must be short.
      const isShort = subscription.length <= MAX_TEXT_LENGTH
      if (isShort && subscriptions.size < MAX_SUBSCRIPTIONS) subscriptions.set(id, subscription)
      sendChanges()
      send({ msg: 'ready', subs: [id] })
    }
    if (message.msg === 'unsub') {
      subscriptions.delete(id)
      sendChanges()
      // The client repeats an "unsub" until it is answered, even on a new connection without this subscription.
      send({ msg: 'nosub', id })
    }
  }

  let queue = Promise.resolve()
  socket.on('message', (data) => {
    queue = queue
      .then(() => handleMessage(parseMessage(String(data))))
      .catch((error) => console.error('Unreadable message of a client:', toRefusal(error).reason))
  })

  let pongTimeout: NodeJS.Timeout | undefined
  const heartbeat = setInterval(() => {
    send({ msg: 'ping', id: createId() })
    pongTimeout ??= setTimeout(() => socket.terminate(), PONG_TIMEOUT)
  }, PING_INTERVAL).unref()
  socket.on('close', () => {
    clearInterval(heartbeat)
    clearTimeout(pongTimeout)
  })
  socket.on('error', () => socket.terminate())

  return { getAccountId: () => accountId, refresh }
}
