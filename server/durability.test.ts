/*
 * Tests what clients and the database keep when a server is killed, a request fails halfway or a
 * server restarts. The first test runs the server as a separate process, because SIGKILL would
 * otherwise end the test itself, and then opens the same database file with a server inside the
 * test. The last test runs the app's own client against two servers in turn. Each test stops its
 * server before the next one starts.
 */
import { type ChildProcess, spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { createSubscriptionKey, DdpClient } from '@/core/server/ddp/DdpClient'
import { SAMPLE_PASSWORD, SAMPLE_USERS } from './sampleData/sampleUsers.ts'
import {
  Device,
  sendRequest,
  setServerPort,
  signUp,
  startTestServer,
  stopTestServer,
  toDigest,
} from './test/clients.ts'
import { createProfile, recordTransaction } from './test/records.ts'

jest.mock('@/core/platform/appState', () => ({ subscribeToAppState: () => {} }))
jest.mock('@/core/platform/network', () => ({ subscribeToNetwork: () => {} }))

const folder = mkdtempSync(join(tmpdir(), 'server-'))
let child: ChildProcess | undefined
// Also ends the child process if a test fails before killing it.
afterAll(() => {
  child?.kill('SIGKILL')
  rmSync(folder, { recursive: true })
})

/**
 * The search finds only transactions described as "written", while the jar amounts cover the whole
 * profile. The limit of 100 leaves room for all 60 writes on one page.
 */
const OVERVIEW = `query ($id: String!) {
  budgetJarsByAcctProfile(accountProfileId: $id) { amount }
  filterTransactions(
    filterSortParams: { filter: { accountProfileId: $id }, searchText: "written" }
    pagination: { page: 1, limit: 100 }
  ) { transactionGroups { transactions { _id } } }
}`

async function readOverview(token: string, id: string) {
  const { data } = await sendRequest(token, OVERVIEW, { id })
  const groups: { transactions: { _id: string }[] }[] = data.filterTransactions.transactionGroups
  const jars: { amount: number }[] = data.budgetJarsByAcctProfile
  return {
    ids: groups.flatMap((group) => group.transactions.map(({ _id }) => _id)),
    inJars: jars.reduce((total, jar) => total + jar.amount, 0),
  }
}

test('keeps every write that was answered, and no partial one, when the process is killed', async () => {
  const data = join(folder, 'killed.sqlite')
  // Port 0 makes the system choose a free port, which is then read from the server's output.
  const env = { ...process.env, DATA: data, PORT: '0' }
  const server = spawn(process.execPath, ['server/main.ts'], { env })
  child = server
  let output = ''
  // Output can arrive in pieces, so the chunks are joined until the awaited text is complete.
  while (!output.includes('/mails')) output += String((await once(server.stdout, 'data'))[0])
  setServerPort(Number(/server: http:\/\/localhost:(\d+)/.exec(output)?.[1]))

  const device = await Device.connect()
  const { token, id: userId } = await device.call('login', {
    user: { email: SAMPLE_USERS.an.address },
    password: toDigest(SAMPLE_PASSWORD),
  })
  const profiles = `{ getAccountProfilesByUserId(userId: "${userId}") { _id } }`
  const accountProfileId = (await sendRequest(token, profiles)).data.getAccountProfilesByUserId[0]
    ._id
  // The amounts before the writes are the baseline, because the profile may already hold money.
  const { inJars } = await readOverview(token, accountProfileId)

  const answeredIds: string[] = []
  // An id is added only after its answer has arrived. The 20th answer kills the server while other
  // writes can still be under way.
  const write = async () => {
    const transaction = { accountProfileId, amount: 1, description: 'written' }
    answeredIds.push(
      await recordTransaction({ id: userId, token, address: '', device }, transaction),
    )
    if (answeredIds.length === 20) server.kill('SIGKILL')
  }
  // Writes that the kill interrupts are rejected, which `Promise.all` would turn into a failure of
  // the test.
  await Promise.allSettled(Array.from({ length: 60 }, write))
  expect(answeredIds.length).toBeGreaterThanOrEqual(20)

  await startTestServer({ databasePath: data })
  const after = await readOverview(token, accountProfileId)
  // More ids than the answered ones may be stored, because a write can be committed without its
  // answer getting through.
  expect(after.ids).toEqual(expect.arrayContaining(answeredIds))
  // Each stored write takes 1 from the jars, so 23 stored transactions must lower the total by 23.
  // A transaction stored without its jar change, or the reverse, would break this.
  expect(after.inJars).toBeCloseTo(inJars - after.ids.length)
  await stopTestServer()
})

test('stores nothing from a request if one of its operations fails', async () => {
  await startTestServer()
  const an = await signUp('An')
  const id = await createProfile(an, 'FAMILY')
  // The first operation is valid by itself. Only the failure of the second one can explain why
  // neither the transaction nor its jar change is found afterwards.
  const first = `createTransaction(transaction: { accountProfileId: "${id}", amount: 1, description: "written" }) { _id }`
  const query = `mutation { ${first} deleteTransaction(_id: "unknown") { _id } }`
  expect(await sendRequest(an.token, query)).toEqual({ error: 'Not found' })
  expect(await readOverview(an.token, id)).toEqual({ ids: [], inJars: 0 })
  await stopTestServer()
})

test("sends the app's client each record that it missed once after it reconnects", async () => {
  const data = join(folder, 'restarted.sqlite')
  const { port } = await startTestServer({ databasePath: data })
  const binh = await signUp('Binh')
  const accountProfileId = await createProfile(binh, 'PERSONAL_PREMIUM')
  await recordTransaction(binh, { accountProfileId, amount: 1 })

  // The client never stops trying to reconnect. Its timers must not keep the test process alive.
  const { setTimeout } = globalThis
  // The replacement calls the original function saved above. Calling the global one would make it
  // call itself forever.
  jest
    .spyOn(globalThis, 'setTimeout')
    .mockImplementation((work, delay) => setTimeout(work, delay).unref())
  // The server starts each connection signed out, so the client has to log in again with its token
  // after a reconnect.
  const client = new DdpClient(() => {
    client.call('login', { resume: binh.token }).catch(() => undefined)
  })
  const window = { userId: binh.id, accountProfileId, skip: 0, limit: 40 }
  const key = createSubscriptionKey('mainChatMessages', [window])
  client.subscribe(key)
  client.connect(`ws://127.0.0.1:${port}/websocket`)
  // Checks once right away, because the records may have arrived before the listener was added.
  // The count must match exactly.
  const waitForMessages = (count: number) =>
    new Promise<void>((resolve) => {
      const checkCount = () => client.list('chat_history').length === count && resolve()
      client.listen(checkCount)
      checkCount()
    })
  await waitForMessages(1)

  await stopTestServer()
  // Uses the same port, because the client keeps the URL that it was given, and the same file, so
  // that the token and the first record still exist.
  await startTestServer({ databasePath: data, port })
  await recordTransaction(binh, { accountProfileId, amount: 2 })
  await recordTransaction(binh, { accountProfileId, amount: 3 })
  await waitForMessages(3)
  expect(client.isReady(key)).toBe(true)
  // Replaces a private method, so that the client does not reconnect after the test.
  Object.assign(client, { dropConnection: () => {} })
  await stopTestServer()
})
