/*
 * Restarts the server on one database file with changing app versions and checks that a user is
 * told about an upgrade exactly once.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { sendRequest, signUp, startTestServer, stopTestServer } from '../test/clients.ts'

const folder = mkdtempSync(join(tmpdir(), 'server-'))
afterAll(() => rmSync(folder, { recursive: true }))

test('announces a new version once', async () => {
  const data = join(folder, 'announced.sqlite')
  await startTestServer({ databasePath: data, appVersion: '1.9.0' })
  const { token } = await signUp('An')
  await stopTestServer()

  const query = `{ getChatList(chatFilter: {}, pagination: { page: 1 }) {
    chatMessages { isUserRead payload { payloadType } }
  } }`
  // The first start has recorded 1.9.0, so repeating it announces nothing. 1.10.0 is newer,
  // although it sorts lower as text. Going back to 1.2.0 must not lower the recorded version, or
  // the last start would add a second notice.
  for (const appVersion of ['1.9.0', '1.10.0', '1.2.0', '1.10.0']) {
    await startTestServer({ databasePath: data, appVersion })
    const { data: answer } = await sendRequest(token, query)
    const notice = {
      isUserRead: false,
      payload: [{ payloadType: 'APP_VERSION_UPGRADE_NOTIFICATION' }],
    }
    expect(answer.getChatList.chatMessages).toEqual(appVersion === '1.9.0' ? [] : [notice])
    await stopTestServer()
  }
})
