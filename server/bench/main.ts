/*
 * Measures how many milliseconds GraphQL requests keep the server busy as ledgers grow. For each
 * count it starts a server on a new SQLite file in a temporary folder, fills the ledgers, logs in
 * as the first friend and opens the chat over a WebSocket. Requests are then passed straight to
 * `executeGraphqlRequest` in the same process, so the times contain no HTTP. The medians gather in
 * `table`, which is printed after the last count.
 */
import { once } from 'node:events'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import EJSON from 'ejson'
import { WebSocket } from 'ws'
import { createLoginToken } from '../accounts/loginTokens.ts'
import { runInTransaction } from '../base/database.ts'
import { executeGraphqlRequest } from '../http/graphql.ts'
import { startServer } from '../startServer.ts'
import { createBenchmarkLedgers } from './createBenchmarkLedgers.ts'
import { createBenchmarkRequests } from './createBenchmarkRequests.ts'

const COUNTS = [1_000, 10_000, 100_000]
const ROUNDS = 15

/**
 * Sorts the given array in place, which is harmless for `times`, as nothing reads its order
 * afterwards. With 15 values it picks index 7, the middle one; an empty array gives NaN.
 */
const median = (values: number[]) =>
  values.sort((one, other) => one - other)[Math.floor(values.length / 2)] ?? Number.NaN

/** Subscribes to the chat like the app, so that the benchmark includes the time for sending live updates. */
async function openChat(port: number, token: string, userId: string, accountProfileId: string) {
  const socket = new WebSocket(`ws://127.0.0.1:${port}/websocket`)
  await once(socket, 'open')
  const send = (message: object) => socket.send(EJSON.stringify(message))
  const window = { userId, skip: 0, limit: 40 }
  // Listens before anything is sent, so that the answer cannot be missed. Only the subscription
  // sent last, `global`, resolves the promise.
  const isReady = new Promise<void>((resolve) => {
    socket.on('message', (data) => {
      const { msg, subs } = EJSON.parse(String(data)) as { msg: string; subs?: string[] }
      if (msg === 'ping') send({ msg: 'pong' })
      if (msg === 'ready' && subs?.includes('global')) resolve()
    })
  })
  send({ msg: 'method', id: 'login', method: 'login', params: [{ resume: token }] })
  send({ msg: 'sub', id: 'counts', name: 'chatMessageCounts', params: [{ userId }] })
  send({
    msg: 'sub',
    id: 'main',
    name: 'mainChatMessages',
    params: [{ ...window, accountProfileId }],
  })
  send({ msg: 'sub', id: 'global', name: 'mainGlobalChatMessages', params: [window] })
  await isReady
}

/** Returns how long a request blocks the server, including the live updates that it causes. */
async function measure(request: object, token: string): Promise<number> {
  const start = performance.now()
  // Dates take the longest to calculate in time zones with daylight saving time.
  const answer = executeGraphqlRequest(
    { ...request, extensions: { timeZone: 'Europe/London' } },
    token,
  )
  // Callbacks that the request has queued get a turn before the clock is read, so their work
  // counts too.
  await new Promise((resolve) => setImmediate(resolve))
  // A failed request ends the benchmark instead of passing as a fast one.
  if ('errors' in answer) throw new Error(answer.errors[0]?.message)
  return performance.now() - start
}

const table: Record<string, Record<string, number>> = {}
for (const count of COUNTS) {
  console.log(`Recording ${count.toLocaleString('en')} transactions in a family and in a group`)
  const folder = mkdtempSync(join(tmpdir(), 'tavi-ro-bench-'))
  const data = join(folder, 'data.sqlite')
  const { port, stop } = await startServer({ port: 0, databasePath: data, withSampleData: false })
  const ledgers = runInTransaction(() => createBenchmarkLedgers(count))
  const [me] = ledgers.friends
  const token = runInTransaction(() => createLoginToken(me._id))
  await openChat(port, token, me._id, ledgers.family._id)

  for (const [name, request] of Object.entries(createBenchmarkRequests(ledgers))) {
    const times: number[] = []
    for (let round = 0; round < ROUNDS; round++) times.push(await measure(request, token))
    // Spreading the old row keeps the columns of smaller counts. `Number` turns the text from
    // `toFixed` back into a number, such as 12.3.
    table[name] = { ...table[name], [count.toLocaleString('en')]: Number(median(times).toFixed(1)) }
  }
  await stop()
  rmSync(folder, { recursive: true })
}

console.log(`\nMilliseconds by number of transactions, medians of ${ROUNDS} requests`)
console.table(table)
