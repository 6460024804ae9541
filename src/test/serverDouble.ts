import { print } from 'graphql'
import { meteorCore } from '@/core/server/meteorCore'
import { ServerError } from '@/core/server/ServerError'
import { openDatabase } from '../../server/base/database'
import type { Session } from '../../server/ddp/session'
import { answerGraphql } from '../../server/http/graphql'
import { latestMails } from '../../server/mails/mails'
import { methods } from '../../server/methods'
import { settings } from '../../server/settings'

export { deviceTokens } from '../../server/notices/deviceTokens'

// Stands in for the network in tests: the local server's own functions, with its data in memory.

let session: Session
let token: string | undefined

export const client = {
  setHeader(_name: string, value: string) {
    token = value
  },
  async request(document: Parameters<typeof print>[0], variables: object, extensions?: object) {
    const request = { query: print(document), variables, extensions }
    const answer = answerGraphql(request, token)
    if ('errors' in answer) throw new ServerError(answer.errors[0]?.message ?? '')
    // As it would have come over the network.
    return JSON.parse(JSON.stringify(answer.data))
  },
}

/** A server that knows nobody yet, and a device that nobody has signed in on. */
export function startServer() {
  Object.assign(settings, { devProviderLogin: true })
  openDatabase(':memory:')
  session = { token: null, origin: '' }
  jest.spyOn(console, 'log').mockImplementation(() => {})
  jest.spyOn(meteorCore.client, 'call').mockImplementation(async (method, ...params) => {
    try {
      return await methods.get(method)?.(session, ...params)
    } catch (error) {
      throw new ServerError(error instanceof Error ? error.message : '')
    }
  })
}

/** The token in the link of the newest mail. */
export const mailedToken = () => latestMails()[0]?.link.split('token=')[1] ?? ''
