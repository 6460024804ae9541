import { createHash } from 'node:crypto'
import { once } from 'node:events'
import EJSON from 'ejson'
import { WebSocket } from 'ws'
import { type RunningServer, startServer } from '../startServer.ts'

export const PASSWORD = 'Secret-1'

export const toDigest = (password: string) => ({
  digest: createHash('sha256').update(password).digest('hex'),
  algorithm: 'sha-256',
})

let server: RunningServer
let port = 0

/** Sends all further requests to the server on this port. */
export const setServerPort = (newPort: number) => {
  port = newPort
}

/** Starts a server with an empty database in memory. */
export async function startTestServer(overrides: Parameters<typeof startServer>[0] = {}) {
  jest.spyOn(console, 'log').mockImplementation(() => {})
  server = await startServer({
    port: 0,
    databasePath: ':memory:',
    withSampleData: false,
    ...overrides,
  })
  setServerPort(server.port)
  return server
}

export const stopTestServer = () => server.stop()

// biome-ignore lint/suspicious/noExplicitAny: an answer has the shape that the query asks for
type Answer = any

/** Sends a GraphQL request as the app does. Returns the message of an error instead of throwing it. */
export async function sendRequest(
  token: string | null,
  query: string,
  variables: object = {},
  extensions: object = {},
) {
  const response = await fetch(`http://127.0.0.1:${port}/graphql?api-version=1`, {
    method: 'POST',
    headers: { 'content-type': 'application/json', ...(token && { authorization: token }) },
    body: JSON.stringify({ query, variables, extensions }),
  })
  const { data, errors } = (await response.json()) as {
    data?: Answer
    errors?: { message: string }[]
  }
  return { data, error: errors?.[0]?.message }
}

interface Message {
  msg: string
  id: string
  collection: string
  fields?: Record<string, unknown>
  cleared?: string[]
  subs?: string[]
  result?: Answer
  error?: { error: number; reason: string }
}

/** A device with a live connection, and the records that it has received. */
export class Device {
  readonly collections = new Map<string, Map<string, Answer>>()
  readonly received: Message[] = []
  private readonly socket: WebSocket
  private lastId = 0

  private constructor(socket: WebSocket) {
    this.socket = socket
    socket.on('message', (data) => {
      const message = EJSON.parse(String(data)) as Message
      this.received.push(message)
      this.apply(message)
    })
  }

  static async connect(): Promise<Device> {
    const socket = new WebSocket(`ws://127.0.0.1:${port}/websocket`)
    await once(socket, 'open')
    const device = new Device(socket)
    device.send({ msg: 'connect', version: '1', support: ['1'] })
    return device
  }

  private apply({ msg, collection, id, fields, cleared = [] }: Message) {
    if (msg !== 'added' && msg !== 'changed' && msg !== 'removed') return
    const getRecords = this.collections.get(collection) ?? new Map()
    this.collections.set(collection, getRecords)
    const current = getRecords.get(id)
    if (Boolean(current) === (msg === 'added')) throw new Error(`${msg} out of turn: ${collection}`)
    if (msg === 'removed') getRecords.delete(id)
    else {
      const clearedFields = Object.fromEntries(cleared.map((field) => [field, undefined]))
      getRecords.set(id, { ...current, ...fields, ...clearedFields, _id: id })
    }
  }

  send(message: object): void {
    this.socket.send(EJSON.stringify(message))
  }

  private async sendAndWait(message: object, isAnswer: (answer: Message) => boolean) {
    this.send(message)
    for (;;) {
      const answer = this.received.find(isAnswer)
      if (answer) return answer
      await once(this.socket, 'message')
    }
  }

  async call(method: string, ...params: unknown[]): Promise<Answer> {
    const id = String(this.lastId++)
    const isAnswer = (answer: Message) => answer.msg === 'result' && answer.id === id
    const { result, error } = await this.sendAndWait(
      { msg: 'method', id, method, params },
      isAnswer,
    )
    if (error) throw new Error(error.reason)
    return result
  }

  async subscribe(name: string, ...params: unknown[]): Promise<string> {
    const id = String(this.lastId++)
    const isAnswer = (answer: Message) =>
      answer.msg === 'ready' && Boolean(answer.subs?.includes(id))
    await this.sendAndWait({ msg: 'sub', id, name, params }, isAnswer)
    return id
  }

  /** Waits until all messages that the server has sent so far have arrived. */
  async settle(): Promise<void> {
    const id = `settle ${this.lastId++}`
    await this.sendAndWait({ msg: 'unsub', id }, (answer) => answer.id === id)
  }

  records(collection: string): Answer[] {
    return [...(this.collections.get(collection)?.values() ?? [])]
  }

  close(): void {
    this.socket.terminate()
  }

  /** Resolves when the server closes the connection. */
  async waitUntilClosed(): Promise<void> {
    await once(this.socket, 'close')
  }
}

export interface TestUser {
  id: string
  token: string
  address: string
  device: Device
}

/** Creates an account with an unverified address, and signs in on a device. */
export async function signUpUnverified(name: string): Promise<TestUser> {
  const address = `${name.toLowerCase()}@example.vn`
  const device = await Device.connect()
  const profile = { name }
  const { id, token } = await device.call('createUser', {
    email: address,
    password: toDigest(PASSWORD),
    profile,
  })
  return { id, token, address, device }
}

/** Creates an account with a verified address, and signs in on a device. */
export async function signUp(name: string): Promise<TestUser> {
  const person = await signUpUnverified(name)
  await person.device.call('resendVerificationEmail', '')
  await person.device.call('verifyEmail', getLatestMailLink().split('token=')[1])
  return person
}

/** Returns the link in the latest mail. */
export function getLatestMailLink(): string {
  const lines = jest.mocked(console.log).mock.calls.map(([line]) => String(line))
  return lines.findLast((line) => line.startsWith('Mail: '))?.split(', ')[2] ?? ''
}
