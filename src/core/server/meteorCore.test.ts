/*
 * Tests `meteorCore` against a real test server that is stopped and restarted to break the
 * connection. The database file and the port stay the same, so accounts survive and the client
 * finds the server again. The tests depend on their order: the second logs in with the password
 * set by the first.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
// biome-ignore lint/plugin: the server is no part of the app
import { Device, startTestServer, stopTestServer } from '../../../server/test/clients'
import { meteorCore } from './meteorCore'

const folder = mkdtempSync(join(tmpdir(), 'live-connection-'))
const data = join(folder, 'data.sqlite')
const an = { email: 'an@example.vn', password: 'Secret-1', profile: { name: 'An' } }

let port = 0
let disconnect: () => void

beforeAll(async () => {
  port = (await startTestServer({ databasePath: data })).port
  disconnect = await meteorCore.connect(`ws://127.0.0.1:${port}/websocket`)
})

afterAll(async () => {
  disconnect()
  await stopTestServer()
  rmSync(folder, { recursive: true })
})

/** Whether the server still accepts a login token. */
async function isTokenValid(token: string) {
  const device = await Device.connect()
  // Any rejected login counts as an invalid token.
  const answer = await device.call('login', { resume: token }).catch(() => undefined)
  device.close()
  return answer !== undefined
}

test('logs in again after a reconnect', async () => {
  await meteorCore.signUpWithEmail(an)
  await stopTestServer()
  await expect(meteorCore.forgotPassword(an.email)).rejects.toThrow('cannot be reached')
  await startTestServer({ databasePath: data, port })
  // Succeeds only if the saved token was used to log in again before this call was sent.
  await expect(meteorCore.changePassword(an.password, 'Secret-2')).resolves.toBeUndefined()
})

test('after signing out offline, ends the login on the server once it is reachable', async () => {
  const { token } = await meteorCore.loginWithPassword(an.email, 'Secret-2')
  await stopTestServer()
  meteorCore.logout()
  expect(await meteorCore.getUser()).toBeUndefined()

  await startTestServer({ databasePath: data, port })
  // The logout reaches the server at some point after the reconnect, so this polls. If it never
  // does, the test times out.
  while (await isTokenValid(token)) await new Promise((resolve) => setTimeout(resolve, 50))
})
