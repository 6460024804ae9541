/*
 * Exercises `client.request` with `fetch` replaced, so each test decides what the server answers
 * and when. Some tests call the client directly, others go through `mutate`, which adds the retry
 * rule and turns a failure into its message. The client keeps its token and headers in its module,
 * so they carry over from test to test: the header list in the last test includes the
 * `authorization` set earlier.
 */
import { MutationObserver } from '@tanstack/react-query'
import { getCalendars } from 'expo-localization'
import { signOut } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { client } from './client'
import { graphql } from './graphql'
import { queryClient } from './queryClient'
import { shouldRetryOnce } from './shouldRetryOnce'

// Jest hoists this above the imports, which is necessary because the client reads these settings
// once, while it is being imported.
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

/**
 * The description equals a message by which the client recognizes an ended session, so sent data
 * leaking into an error would also be mistaken for that.
 */
const variables = { id: 't', transaction: { description: 'Invalid user' } }

const createResponse = (status: number, type: string, body: string) =>
  new Response(body, { status, headers: { 'content-type': type } })

test.each([
  [
    'the server’s message',
    () => createResponse(200, 'application/json', '{"errors":[{"message":"Not allowed"}]}'),
    'Not allowed',
  ],
  [
    'the server’s message, even with an error status',
    () => createResponse(401, 'application/json', '{"errors":[{"message":"Not authorized"}]}'),
    'Not authorized',
  ],
  [
    'a general message instead of an error page from a proxy',
    () => createResponse(502, 'text/html', '<p>Invalid user</p>'),
    'The server gave no answer',
  ],
  [
    'a general message when the connection fails',
    () => {
      throw new TypeError('Failed to fetch')
    },
    'The server gave no answer',
  ],
])('a failed request reports %s, without the data that was sent', async (_, respond, message) => {
  // Being async, the mock turns a throw from `respond` into a rejection, as a real connection
  // failure would be.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => respond())
  const failure = client.request(document, variables).catch((error: Error) => error)
  expect(await failure).toMatchObject({ message })
  expect(JSON.stringify(await failure)).not.toContain('Invalid user')
})

/** Sends a mutation in the same way as the screens. Resolves with the error message if it fails. */
function mutate() {
  const request = new MutationObserver(queryClient, {
    mutationFn: () => client.request(document, variables),
    retry: shouldRetryOnce,
  })
  return request.mutate().catch((error: Error) => error.message)
}

test('does not retry a request that timed out, because the server may have processed it', async () => {
  // The signal is aborted from the start, so the client sees a timeout without waiting 30 seconds.
  // Other failures have the same message, so the call count matters too.
  jest.spyOn(AbortSignal, 'timeout').mockReturnValueOnce(AbortSignal.abort())
  const fetch = jest.spyOn(globalThis, 'fetch').mockClear().mockRejectedValue(new Error('Aborted'))
  expect(await mutate()).toBe('The server gave no answer')
  expect(fetch).toHaveBeenCalledTimes(1)
})

const signOutOfApp = () => store.dispatch(signOut())
/**
 * A changed token is enough to end the former session, because the client compares the token
 * before and after the request.
 */
const signInAsBinh = () => client.setHeader('authorization', 'token-of-binh')

test.each([
  ['an error after signing out', '{"errors":[{"message":"Invalid user"}]}', signOutOfApp],
  ['a result after signing out', '{"data":{"updateTransaction":null}}', signOutOfApp],
  ['a result for another user', '{"data":{"updateTransaction":null}}', signInAsBinh],
])('ignores %s, and no longer sends the former token', async (_, body, endSession) => {
  const { promise, resolve: respond } = Promise.withResolvers<Response>()
  const fetch = jest.spyOn(globalThis, 'fetch').mockClear().mockReturnValue(promise)
  client.setHeader('authorization', 'token-of-an')
  const outcome = mutate()
  // Lets the mutation reach `fetch` first. Otherwise the request could start with the new token,
  // and the client would notice no change.
  await new Promise((resolve) => setTimeout(resolve))
  endSession()
  respond(createResponse(200, 'application/json', body))
  expect(await outcome).toBe('The session is over')
  // The request must not be retried in another session.
  expect(fetch).toHaveBeenCalledTimes(1)

  // Only the headers of this second request matter, so its outcome is ignored.
  await client.request(document, variables).catch(() => undefined)
  const { headers } = fetch.mock.lastCall?.[1] ?? {}
  expect(new Headers(headers).get('authorization')).not.toBe('token-of-an')
})

test('sends the time zone and payment id in the body, because browsers may reject unknown headers', async () => {
  const fetch = jest
    .spyOn(globalThis, 'fetch')
    .mockClear()
    .mockResolvedValue(
      createResponse(200, 'application/json', '{"data":{"updateTransaction":null}}'),
    )
  await client.request(document, variables, { paymentId: 'lunch' })
  const { body, headers } = fetch.mock.lastCall?.[1] ?? {}
  const [{ timeZone }] = getCalendars()
  expect(JSON.parse(String(body)).extensions).toEqual({ timeZone, paymentId: 'lunch' })
  const names = [...new Headers(headers).keys()]
  // `Headers` yields its names sorted and in lower case, hence `appsecret`. Any additional header
  // fails this check.
  expect(names).toEqual(['accept', 'appsecret', 'authorization', 'content-type'])
})
