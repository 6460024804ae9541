import { type DocumentNode, print } from '@0no-co/graphql.web'
import type { TadaDocumentNode } from 'gql.tada'
import { getDeviceTimeZone } from '@/core/platform/deviceLocale'
import { getUrlByVersion } from './connectionSettings'
import type { RequestExtensions } from './extensions'
import { RequestTimeoutError } from './RequestTimeoutError'
import { ServerError } from './ServerError'
import { SessionEndedError } from './SessionEndedError'

const { urlRequest, appSecret, apiVersion } = getUrlByVersion()

/** The timeout of a request, in milliseconds. It is long enough to upload a photo over a slow connection. */
const REQUEST_TIMEOUT = 30_000

const headers = new Headers({
  accept: 'application/graphql-response+json, application/json',
  'content-type': 'application/json',
  appSecret,
})

interface GraphQLResponse {
  data?: unknown
  errors?: { message: string }[]
  /** The server's current time, in milliseconds. Some servers do not send it. */
  extensions?: { time?: number }
}

async function send(
  document: DocumentNode,
  variables: object,
  requestExtensions: RequestExtensions,
  signal: AbortSignal,
) {
  const request = {
    query: print(document),
    variables,
    // The server groups records by day. It needs the time zone, because the device's current offset is wrong
    // for records from before the last daylight saving change.
    extensions: { timeZone: getDeviceTimeZone(), ...requestExtensions },
  }
  const sentAt = Date.now()
  const response = await fetch(`${urlRequest}?api-version=${apiVersion}`, {
    method: 'POST',
    headers,
    body: JSON.stringify(request),
    signal,
  })
  // Check for GraphQL errors first. They explain the problem better than the HTTP status.
  const { data, errors, extensions: { time } = {} }: GraphQLResponse = await response.json()
  if (time) client.onServerTime(time, sentAt)
  if (errors?.length) throw new ServerError(errors.map(({ message }) => message).join('\n'))
  if (!response.ok) throw new Error(`Status ${response.status}`)
  return data
}

/** Replaces errors that do not come from the server. Their messages could contain the response of a proxy. */
function toSafeError(error: unknown, hasTimedOut: boolean): Error {
  if (error instanceof ServerError) return error
  return hasTimedOut ? new RequestTimeoutError() : new Error('The server gave no answer')
}

type RequestArguments<Given> =
  Record<never, never> extends Given
    ? [variables?: Given, extensions?: RequestExtensions]
    : [variables: Given, extensions?: RequestExtensions]

/** The access token of the current user. */
let token = ''

/**
 * The server's error messages for an invalid session, for example after the password was changed or the
 * account was deleted.
 */
const SESSION_END_MESSAGES = ['Not authorized', 'Invalid user'] as const

export type SessionEndMessage = (typeof SESSION_END_MESSAGES)[number]

export const client = {
  /**
   * Sends a GraphQL operation and returns its data. Throws a `ServerError` if the server returns an error.
   */
  async request<Result, Given>(
    document: TadaDocumentNode<Result, Given>,
    ...[variables, extensions]: RequestArguments<Given>
  ): Promise<Result> {
    const sentToken = token
    const timeout = AbortSignal.timeout(REQUEST_TIMEOUT)
    try {
      const result = await send(document, variables ?? {}, extensions ?? {}, timeout)
      // The user has signed out. Discard the response, so that the next user cannot see it.
      if (sentToken !== token) throw new SessionEndedError()
      return result as Result
    } catch (error) {
      if (error instanceof SessionEndedError) throw error
      const safeError = toSafeError(error, timeout.aborted)
      if (sentToken !== token) throw new SessionEndedError(safeError)
      const end = SESSION_END_MESSAGES.find((words) => safeError.message.includes(words))
      throw end && client.onSessionEnd(end, sentToken) ? new SessionEndedError() : safeError
    }
  },

  /** Called when the server rejects an access token. Returns whether this ends the current session. */
  onSessionEnd: (_end: SessionEndMessage, _token: string) => false,

  /**
   * Called after each response with the server's time and the device's time at which the request was sent.
   */
  onServerTime(_time: number, _sentAt: number) {},

  setHeader(name: string, value: string) {
    if (name === 'authorization') token = value
    headers.set(name, value)
  },
}
