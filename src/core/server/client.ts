import { type DocumentNode, print } from '@0no-co/graphql.web'
import type { TadaDocumentNode } from 'gql.tada'
import { getDeviceTimeZone } from '@/core/platform/deviceLocale'
import { getUrlByVersion } from './connectionSettings'
import type { Extensions } from './extensions'
import { ServerError } from './ServerError'
import { SessionOverError } from './SessionOverError'
import { TimeOutError } from './TimeOutError'

const { urlRequest, appSecret, apiVersion } = getUrlByVersion()

/** Enough for a picture on a slow line. In a dead network a phone would wait for ever. */
const LONGEST_REQUEST = 30_000

const headers = new Headers({
  accept: 'application/graphql-response+json, application/json',
  'content-type': 'application/json',
  appSecret,
})

interface Answer {
  data?: unknown
  errors?: { message: string }[]
  /** The local server names the time by its own clock. */
  extensions?: { time?: number }
}

async function send(
  document: DocumentNode,
  variables: object,
  requestExtensions: Extensions,
  signal: AbortSignal,
) {
  const request = {
    query: print(document),
    variables,
    // The time zone tells on which day a record of another season was.
    extensions: { timeZone: getDeviceTimeZone(), ...requestExtensions },
  }
  const sentAt = Date.now()
  const response = await fetch(`${urlRequest}?api-version=${apiVersion}`, {
    method: 'POST',
    headers,
    body: JSON.stringify(request),
    signal,
  })
  // A refusal may come with an error status, and its words are read all the same.
  const { data, errors, extensions: { time } = {} }: Answer = await response.json()
  if (time) client.onServerTime(time, sentAt)
  if (errors?.length) throw new ServerError(errors.map(({ message }) => message).join('\n'))
  if (!response.ok) throw new Error(`Status ${response.status}`)
  return data
}

/** Whatever else failed may quote the answer of something in between. */
function toOwnWords(error: unknown, isLate: boolean): Error {
  if (error instanceof ServerError) return error
  return isLate ? new TimeOutError() : new Error('The server gave no answer')
}

type Variables<Given> =
  Record<never, never> extends Given
    ? [variables?: Given, extensions?: Extensions]
    : [variables: Given, extensions?: Extensions]

/** The one who asks. */
let token = ''

/** To whom the server says this, the session is over: by a new password, or with the whole account. */
const ENDS = ['Not authorized', 'Invalid user'] as const

export type SessionEnd = (typeof ENDS)[number]

export const client = {
  /** Answers with the data of the operation. It refuses in the server's own words. */
  async request<Result, Given>(
    document: TadaDocumentNode<Result, Given>,
    ...[variables, extensions]: Variables<Given>
  ): Promise<Result> {
    const asker = token
    const patience = AbortSignal.timeout(LONGEST_REQUEST)
    const answer = send(document, variables ?? {}, extensions ?? {}, patience)
    await answer.catch(() => undefined)
    // What the server tells a former account, or holds against it, does not concern the present one.
    if (asker !== token) throw new SessionOverError()
    try {
      return (await answer) as Result
    } catch (error) {
      const refusal = toOwnWords(error, patience.aborted)
      const end = ENDS.find((words) => refusal.message.includes(words))
      throw end && client.onSessionEnd(end, asker) ? new SessionOverError() : refusal
    }
  },

  /** Called with the token that was refused; answers whether it is the present session that ends. */
  onSessionEnd: (_end: SessionEnd, _token: string) => false,

  /** Called with the time by the server's clock, and the time by the device's clock at which the request was sent. */
  onServerTime(_time: number, _sentAt: number) {},

  /** Sets a header of all later requests. */
  setHeader(name: string, value: string) {
    if (name === 'authorization') token = value
    headers.set(name, value)
  },
}
