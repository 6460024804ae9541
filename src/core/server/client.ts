import type { TadaDocumentNode } from 'gql.tada'
import { ClientError, GraphQLClient } from 'graphql-request'
import { getUrlByVersion } from './connectionSettings'
import { ServerError } from './ServerError'

const { urlRequest, appSecret, apiVersion } = getUrlByVersion()

const transport = new GraphQLClient(`${urlRequest}?api-version=${apiVersion}`, {
  headers: { appSecret },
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

export const client = {
  /** Answers with the data of the operation. It refuses in the server's own words. */
  async request<Result, Given>(
    document: TadaDocumentNode<Result, Given>,
    ...[variables]: Variables<Given>
  ): Promise<Result> {
    try {
      return await transport.request<Result>(document, variables ?? {})
    } catch (error) {
      throw toOwnWords(error)
    }
  },

  /** Sets a header of all later requests. */
  setHeader(name: string, value: string) {
    transport.setHeader(name, value)
  },
}
