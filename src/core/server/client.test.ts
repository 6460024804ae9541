import { MutationObserver } from '@tanstack/react-query'
import { getCalendars } from 'expo-localization'
import { client } from './client'
import { graphql } from './graphql'
import { queryClient } from './queryClient'
import { retryOnce } from './retryOnce'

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

/** A change as the screens ask for it; answers with the words of its failure. */
function change() {
  const request = new MutationObserver(queryClient, {
    mutationFn: () => client.request(document, variables),
    retry: retryOnce,
  })
  return request.mutate().catch((error: Error) => error.message)
}

test('what may have been done by a server that took too long is not asked for again', async () => {
  jest.spyOn(AbortSignal, 'timeout').mockReturnValueOnce(AbortSignal.abort())
  const fetch = jest.spyOn(globalThis, 'fetch').mockClear().mockRejectedValue(new Error('Aborted'))
  expect(await change()).toBe('The server gave no answer')
  expect(fetch).toHaveBeenCalledTimes(1)
})

test.each([
  ['a refusal', '{"errors":[{"message":"Invalid user"}]}'],
  ['an answer', '{"data":{"updateTransaction":null}}'],
])('%s to a former account is not taken for one to the present account', async (_, body) => {
  const { promise, resolve: reply } = Promise.withResolvers<Response>()
  const fetch = jest.spyOn(globalThis, 'fetch').mockClear().mockReturnValue(promise)
  client.setHeader('authorization', 'token-of-an')
  const outcome = change()
  await new Promise((resolve) => setTimeout(resolve))
  client.setHeader('authorization', 'token-of-binh')
  reply(answer(200, 'application/json', body))
  expect(await outcome).toBe('The session is over')
  // Nor is what the one wanted tried again in the name of the other.
  expect(fetch).toHaveBeenCalledTimes(1)
})

test('the server hears where the device’s clock stands and which payment is meant, and no header keeps browsers from asking', async () => {
  const fetch = jest
    .spyOn(globalThis, 'fetch')
    .mockClear()
    .mockResolvedValue(answer(200, 'application/json', '{"data":{"updateTransaction":null}}'))
  await client.request(document, variables, { paymentId: 'lunch' })
  const { body, headers } = fetch.mock.lastCall?.[1] ?? {}
  const [{ timeZone }] = getCalendars()
  expect(JSON.parse(String(body)).extensions).toEqual({ timeZone, paymentId: 'lunch' })
  const names = [...new Headers(headers).keys()]
  expect(names).toEqual(['accept', 'appsecret', 'authorization', 'content-type'])
})
