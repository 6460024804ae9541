import { client } from './client'
import { graphql } from './graphql'

jest.mock('./connectionSettings', () => ({
  getUrlByVersion: () => ({
    urlRequest: 'https://money.test/graphql',
    appSecret: 's',
    apiVersion: '1',
  }),
}))

const document = graphql(`
  mutation note($id: String, $transaction: TransactionInput) {
    updateTransaction(_id: $id, transaction: $transaction) {
      _id
    }
  }
`)

const variables = { id: 't', transaction: { description: 'Invalid user' } }

const answer = (status: number, type: string, body: string) =>
  new Response(body, { status, headers: { 'content-type': type } })

test.each([
  [
    'the server’s own words',
    () => answer(200, 'application/json', '{"errors":[{"message":"Not allowed"}]}'),
    'Not allowed',
  ],
  [
    'them also with an error status',
    () => answer(401, 'application/json', '{"errors":[{"message":"Not authorized"}]}'),
    'Not authorized',
  ],
  [
    'nothing of a page that something in between sent',
    () => answer(502, 'text/html', '<p>Invalid user</p>'),
    'The server gave no answer',
  ],
  [
    'nothing of a failed connection',
    () => {
      throw new TypeError('Failed to fetch')
    },
    'The server gave no answer',
  ],
])('a failed request says %s, and never what was sent', async (_, respond, message) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => respond())
  const failure = client.request(document, variables).catch((error: Error) => error)
  expect(await failure).toMatchObject({ message })
  expect(JSON.stringify(await failure)).not.toContain('Invalid user')
})

test('a refusal of a former account is not taken for one of the present account', async () => {
  const refuse = Promise.withResolvers<Response>()
  jest.spyOn(globalThis, 'fetch').mockReturnValue(refuse.promise)
  client.setHeader('authorization', 'token-of-an')
  const failure = client.request(document, variables).catch((error: Error) => error.message)
  client.setHeader('authorization', 'token-of-binh')
  refuse.resolve(answer(200, 'application/json', '{"errors":[{"message":"Invalid user"}]}'))
  expect(await failure).toBe('The session is over')
})
