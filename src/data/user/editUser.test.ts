/*
 * Checks that `editUser` ends with the name chosen last, even if an earlier request arrives after
 * its failure was reported. The order matters: 'Binh' is sent and held, 'Chi' and 'Dung' follow,
 * the held request fails, and then it is delivered.
 */
import { client } from '@/core/server/client'
import { TimeOutError } from '@/core/server/TimeOutError'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import { openFamily } from '@/test/openFamily'
import { settle } from '@/test/settle'
import { GET_OWN_PROFILE, UPDATE_USER_INFO } from './documents'
import { editUser } from './editUser'
import '@/test/Providers'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

beforeAll(openFamily)
afterEach(() => jest.restoreAllMocks())

test.each([
  ['after a long wait', new TimeOutError()],
  ['soon', new Error('Network request failed')],
])(
  'a name whose request fails %s and arrives late undoes none that was chosen meanwhile',
  async (_when, failure) => {
    const userId = getUserInfo(store.getState())?._id ?? ''
    // Taken before the spy is installed, so calling it reaches the server double directly.
    const { request } = client
    const line = Promise.withResolvers<never>()
    let arrive = async (): Promise<unknown> => undefined
    const requests = jest.spyOn(client, 'request').mockImplementation((...sent) => {
      if (sent[0] !== (UPDATE_USER_INFO as unknown)) return request(...sent)
      requests.mockImplementation(request)
      // Keeps the original arguments, including the extensions, so the late delivery is the same
      // request as the failed one.
      arrive = () => request(...sent)
      return line.promise
    })
    const choose = (name: string) => editUser(userId, 'user', { name })
    const choices = [choose('Binh')]
    await settle()
    choices.push(choose('Chi'), choose('Dung'))
    line.reject(failure)
    // An edit that rejected would fail the test here, so the failed request must not surface to
    // the caller.
    await Promise.all(choices)
    await arrive().catch(() => undefined)
    // Asks the server double and not the store, because the store could show 'Dung' even if the
    // server had gone back to 'Binh'.
    const { getFullUser } = await request(GET_OWN_PROFILE, { userId })
    expect(getFullUser?.profile?.name).toBe('Dung')
  },
)
