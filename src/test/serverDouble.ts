import { print } from 'graphql'
import { meteorCore } from '@/core/server/meteorCore'
import { ServerError } from '@/core/server/ServerError'
import { openDatabase } from '../../server/base/database'
import type { Session } from '../../server/ddp/session'
import { executeGraphqlRequest } from '../../server/http/graphql'
import { getLatestMails } from '../../server/mails/mails'
import { liveMethods } from '../../server/methods'
import { settings } from '../../server/settings'

export { deviceTokens } from '../../server/notices/deviceTokens'

// Replaces the network in tests. Requests call the functions of the local server, whose data is in memory.

let session: Session
let token: string | undefined

export const client = {
  setHeader(_name: string, value: string) {
    token = value
  },
  async request(document: Parameters<typeof print>[0], variables: object, extensions?: object) {
    const request = { query: print(document), variables, extensions }
    const response = executeGraphqlRequest(request, token)
    if ('errors' in response) throw new ServerError(response.errors[0]?.message ?? '')
    // Serialize the data like the network does.
    return JSON.parse(JSON.stringify(response.data))
  },
}

/** Starts a server without any data and a session without a user. */
export function startServer() {
  Object.assign(settings, { devProviderLogin: true })
  openDatabase(':memory:')
  session = { token: null, origin: '' }
  jest.spyOn(console, 'log').mockImplementation(() => {})
  jest.spyOn(meteorCore.client, 'call').mockImplementation(async (method, ...params) => {
    try {
      return await liveMethods.get(method)?.(session, ...params)
    } catch (error) {
      throw new ServerError(error instanceof Error ? error.message : '')
    }
  })
}

/** Returns the token from the link in the latest e-mail, or "" if there is none. */
export const getMailedToken = () => getLatestMails()[0]?.link.split('token=')[1] ?? ''
