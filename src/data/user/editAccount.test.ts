/*
 * Checks that a late request cannot bring back an older name. The first update is held back and
 * fails for the app while two newer names are waiting; only afterwards does it reach the server
 * double.
 */
import { client } from '@/core/server/client'
import { RequestTimeoutError } from '@/core/server/RequestTimeoutError'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import { flushCallbacks } from '@/test/flushCallbacks'
import { setUpFamily } from '@/test/setUpFamily'
import { GET_OWN_PROFILE, UPDATE_USER_INFO } from './documents'
import { editAccount } from './editAccount'
import '@/test/Providers'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

beforeAll(setUpFamily)
afterEach(() => jest.restoreAllMocks())

test.each([
  ['after a long wait', new RequestTimeoutError()],
  ['soon', new Error('Network request failed')],
])(
  'keeps the latest name when an earlier request fails %s but still arrives',
  async (_when, failure) => {
    const userId = getUserInfo(store.getState())?._id ?? ''
    const { request } = client
    // This promise is only ever rejected, hence the type `never`.
    const response = Promise.withResolvers<never>()
    let deliver = async (): Promise<unknown> => undefined
    const requests = jest.spyOn(client, 'request').mockImplementation((...sent) => {
      // The profile is loaded before each update, so that request has to pass through.
      if (sent[0] !== (UPDATE_USER_INFO as unknown)) return request(...sent)
      // Only the first update is held back; later requests go straight to the server double.
      requests.mockImplementation(request)
      deliver = () => request(...sent)
      return response.promise
    })
    const changeName = (name: string) => editAccount(userId, 'user', { name })
    const changes = [changeName('Binh')]
    // Lets the first edit get as far as its update before the next names are added.
    await flushCallbacks()
    changes.push(changeName('Chi'), changeName('Dung'))
    response.reject(failure)
    await Promise.all(changes)
    // The server double may refuse the late request. Either way, only the name stored afterwards
    // counts.
    await deliver().catch(() => undefined)
    const { getFullUser } = await request(GET_OWN_PROFILE, { userId })
    expect(getFullUser?.profile?.name).toBe('Dung')
  },
)
