import EJSON from 'ejson'
import type { WebSocket } from 'ws'
import { type Account, toUser } from '../accounts/account.ts'
import { transaction } from '../base/database.ts'
import { Refusal, refuse, toRefusal } from '../base/refusal.ts'
import { newId } from '../base/secrets.ts'
import { readFields, readText } from '../base/untyped.ts'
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
function publish(account: Account, name: string, params: unknown[]): LiveDocument[] {
  try {
    return publications.get(name)?.(account, ...params) ?? []
  } catch (error) {
    toRefusal(error)
    return []
  }
}

/** The bytes of a picture, which alone make a message long. */
const BYTES = /"\$binary":"[^"]*"/
const LONGEST_BESIDE_BYTES = 16 * 1024

/**
 * A long message is not even parsed: eight megabytes of small lists would keep everybody waiting.
 * Nothing of an unreadable message may reach the log: it can hold a token.
 */
function parseMessage(text: string): Record<string, unknown> {
  if (text.replace(BYTES, '').length > LONGEST_BESIDE_BYTES) return {}
  try {
    return readFields(EJSON.parse(text))
  } catch {
    return {}
  }
}

/** Speaks the live protocol with one client, whose messages are handled one after the other. */
export function openConnection(socket: WebSocket, origin: string): Connection {
  const session: Session = { token: null, origin }
  const subscriptions = new Map<string, { name: string; params: unknown[] }>()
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
    const distinct = new Map(
      [...subscriptions.values()].map((subscription) => [
        JSON.stringify(subscription),
        subscription,
      ]),
    )
    return [
      user,
      ...[...distinct.values()].flatMap(({ name, params }) => publish(account, name, params)),
    ]
  }

  function refresh() {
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
    if (message.msg === 'pong') {
      clearTimeout(deadline)
      deadline = undefined
      return
    }

    const id = readText(message.id)
    const params = Array.isArray(message.params) ? message.params : []
    if (message.msg === 'method') await call(id, readText(message.method), params)
    if (message.msg === 'sub') {
      if (subscriptions.size < MOST_SUBSCRIPTIONS) {
        subscriptions.set(id, { name: readText(message.name), params })
      }
      refresh()
      send({ msg: 'ready', subs: [id] })
    }
    if (message.msg === 'unsub') {
      subscriptions.delete(id)
      refresh()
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
