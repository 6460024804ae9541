import EJSON from 'ejson'
import type { WebSocket } from 'ws'
import { type Account, toUser } from '../accounts/account.ts'
import { transaction } from '../base/database.ts'
import { Refusal, refuse, toRefusal } from '../base/refusal.ts'
import { newId } from '../base/secrets.ts'
import { MOST_CHARACTERS, readFields, readText } from '../base/untyped.ts'
import { methods } from '../methods.ts'
import { publications } from '../publications.ts'
import { DocumentStore } from './documentStore.ts'
import type { LiveDocument } from './liveDocument.ts'
import { accountOf, type Session } from './session.ts'

export interface Connection {
  /** Whose data the client holds. */
  accountId: () => string | undefined
  /** Sends what has changed in them. */
  refresh: () => void
}

/** Each screen of the app's chat holds six. */
const MOST_SUBSCRIPTIONS = 50
const PING_EVERY = 25_000
const PONG_WITHIN = 30_000

const toError = ({ code, reason }: Refusal) => ({
  isClientSafe: true,
  error: code,
  reason,
  message: `${reason} [${code}]`,
  errorType: 'Meteor.Error',
})

/** A subscription that fails holds nothing: an error would leave the client's screen waiting for ever. */
function publish(account: Account, subscription: string): LiveDocument[] {
  const [name, ...params] = JSON.parse(subscription)
  try {
    return publications.get(name)?.(account, ...params) ?? []
  } catch (error) {
    toRefusal(error)
    return []
  }
}

const LONGEST_MESSAGE = 16 * 1024

/** The bytes of a picture. */
const BYTES = /"\$binary":"[\w+/=]*"/

const readMessage = (text: string) => readFields(EJSON.parse(text))

/** Tells it by what stands beside the bytes. */
function isPicture(text: string) {
  const rest = text.replace(BYTES, '"$binary":""')
  if (rest.length > LONGEST_MESSAGE) return false
  const { msg, method } = readMessage(rest)
  return msg === 'method' && method === 'awsUploadPhoto'
}

/**
 * Only a picture may be long. Anything else is not even parsed then: eight megabytes of small lists would
 * keep everybody waiting. Nothing of an unreadable message may reach the log: it can hold a token.
 */
function parseMessage(text: string): Record<string, unknown> {
  try {
    return text.length <= LONGEST_MESSAGE || isPicture(text) ? readMessage(text) : {}
  } catch {
    return {}
  }
}

/** Speaks the live protocol with one client, whose messages are handled one after the other. */
export function openConnection(socket: WebSocket, origin: string): Connection {
  const session: Session = { token: null, origin }
  /** The name and the parameters of each, as a text. */
  const subscriptions = new Map<string, string>()
  /** What each holds, until something changes. */
  const published = new Map<string, LiveDocument[]>()
  const store = new DocumentStore()
  let accountId: string | undefined

  const send = (message: object) => socket.send(EJSON.stringify(message))

  /** What the client should hold now. */
  function readDocuments(): LiveDocument[] {
    const account = accountOf(session)
    accountId = account?._id
    if (!account) return []
    // A client may learn who it is from this record alone, not from the answer to its login.
    const { emails, profile } = toUser(account)
    const user = { collection: 'users', id: account._id, fields: { emails, profile } }
    // Every chat screen holds the same subscriptions; each is worked out once.
    const distinct = new Set(subscriptions.values())
    for (const subscription of distinct) {
      if (!published.has(subscription)) published.set(subscription, publish(account, subscription))
    }
    return [user, ...[...distinct].flatMap((subscription) => published.get(subscription) ?? [])]
  }

  function refresh() {
    published.clear()
    sendDifference()
  }

  function sendDifference() {
    // Hundreds of small questions are answered in half the time when they are one transaction.
    for (const message of store.update(transaction(readDocuments))) send(message)
    // A new password has ended this login, or the account is gone. The client comes back at once and is
    // refused, and so learns it.
    if (session.token && !accountOf(session)) socket.close()
  }

  async function call(id: string, name: string, params: unknown[]) {
    let answer: object
    try {
      const method = methods.get(name) ?? refuse('Not found')
      answer = { result: await method(session, ...params) }
    } catch (error) {
      const refusal = toRefusal(error)
      // A client that hears anything else from a login takes it for a passing fault and tries again.
      answer = { error: toError(name === 'login' ? new Refusal('Login failed') : refusal) }
    }
    refresh()
    send({ msg: 'result', id, ...answer })
    send({ msg: 'updated', methods: [id] })
  }

  async function handle(message: Record<string, unknown>) {
    if (message.msg === 'connect') return send({ msg: 'connected', session: newId() })
    if (message.msg === 'ping') return send({ msg: 'pong', id: message.id })
    if (message.msg === 'pong') {
      clearTimeout(deadline)
      deadline = undefined
      return
    }

    const id = readText(message.id)
    const params = Array.isArray(message.params) ? message.params : []
    if (message.msg === 'method') await call(id, readText(message.method), params)
    if (message.msg === 'sub') {
      const subscription = JSON.stringify([message.name, ...params])
      // It is read again after every change.
      const isShort = subscription.length <= MOST_CHARACTERS
      if (isShort && subscriptions.size < MOST_SUBSCRIPTIONS) subscriptions.set(id, subscription)
      sendDifference()
      send({ msg: 'ready', subs: [id] })
    }
    if (message.msg === 'unsub') {
      subscriptions.delete(id)
      sendDifference()
      // The client repeats an unsub until it is answered, also one of an earlier connection.
      send({ msg: 'nosub', id })
    }
  }

  let queue = Promise.resolve()
  socket.on('message', (data) => {
    queue = queue
      .then(() => handle(parseMessage(String(data))))
      .catch((error) => console.error('Unreadable message of a client:', toRefusal(error).reason))
  })

  let deadline: NodeJS.Timeout | undefined
  const heartbeat = setInterval(() => {
    send({ msg: 'ping', id: newId() })
    deadline ??= setTimeout(() => socket.terminate(), PONG_WITHIN)
  }, PING_EVERY).unref()
  socket.on('close', () => {
    clearInterval(heartbeat)
    clearTimeout(deadline)
  })
  socket.on('error', () => socket.terminate())

  return { accountId: () => accountId, refresh }
}
