import type { TadaDocumentNode } from 'gql.tada'
import { ClientError, GraphQLClient } from 'graphql-request'
import { getUrlByVersion } from './connectionSettings'
import { ServerError } from './ServerError'
import { SessionOverError } from './SessionOverError'

const { urlRequest, appSecret, apiVersion } = getUrlByVersion()

/** Enough for a picture on a slow line. In a dead network a phone would wait for ever. */
const LONGEST_REQUEST = 30_000

const transport = new GraphQLClient(`${urlRequest}?api-version=${apiVersion}`, {
  headers: { appSecret },
  fetch: (address, request) =>
    fetch(address, { ...request, signal: AbortSignal.timeout(LONGEST_REQUEST) }),
})

/** The library's own text quotes the whole request, and with it a user's words. */
function toOwnWords(error: unknown): Error {
  const errors = error instanceof ClientError ? error.response.errors : undefined
  return errors?.length
    ? new ServerError(errors.map(({ message }) => message).join('\n'))
    : new Error('The server gave no answer')
}

type Variables<Given> =
  Record<never, never> extends Given ? [variables?: Given] : [variables: Given]

/** The one who asks. */
let token = ''

/** The server no longer knows who asks: a new password ends all other logins of an account. */
const isTokenUnknown = ({ message }: Error) => message.includes('Not authorized')

export const client = {
  /** Answers with the data of the operation. It refuses in the server's own words. */
  async request<Result, Given>(
    document: TadaDocumentNode<Result, Given>,
    ...[variables]: Variables<Given>
  ): Promise<Result> {
    const asker = token
    try {
      return await transport.request<Result>(document, variables ?? {})
    } catch (error) {
      // What the server holds against a former account must not end the session of the present one.
      if (asker !== token) throw new SessionOverError()
      const refusal = toOwnWords(error)
      throw isTokenUnknown(refusal) && client.onUnknownToken(asker)
        ? new SessionOverError()
        : refusal
    }
  },

  /** Called with a token that the server does not know; answers whether a session ends with it. */
  onUnknownToken: (_token: string) => false,

  /** Sets a header of all later requests. */
  setHeader(name: string, value: string) {
    if (name === 'authorization') token = value
    transport.setHeader(name, value)
  },
}
