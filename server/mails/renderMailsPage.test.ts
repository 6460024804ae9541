/*
 * Requests the page of mails under different Host headers. Loopback names get it with or without a
 * port; other names get a 404, even one that merely begins with localhost.
 */
import { get } from 'node:http'
import { startTestServer, stopTestServer } from '../test/clients.ts'

let port = 0
beforeAll(async () => {
  port = (await startTestServer()).port
})
afterAll(() => stopTestServer())

test.each([
  ['localhost:4321', 200],
  ['127.0.0.1', 200],
  ['[::1]:4321', 200],
  ['localhost.evil.test', 404],
  ['evil.test:4321', 404],
])('answers a request to the host %s with status %i', async (host, expected) => {
  const status = await new Promise((resolve) => {
    get({ port, path: '/mails', headers: { host } }, (answer) => {
      // Discards the body, since only the status matters.
      answer.resume()
      resolve(answer.statusCode)
    })
  })
  expect(status).toBe(expected)
})
