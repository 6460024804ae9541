import { client } from '@/core/server/client'
import { TimeOutError } from '@/core/server/TimeOutError'
import { presentSession } from '@/core/store/presentSession'
import { getUserInfo } from '@/core/store/selectors/user'
import { noteServerTime, serverTime } from '@/core/store/serverClock'
import { setClockDifference } from '@/core/store/slices/app'
import { addEdit, forgetOutbox } from '@/core/store/slices/outbox'
import { setAccessToken } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import type { UserFields } from '@/core/types/user'
import { GET_OWN_PROFILE, UPDATE_USER_INFO } from '@/data/user/documents'
import { openFamily } from '@/test/openFamily'
import { sendEdit } from './sendEdit'
import '@/test/Providers'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

const { request } = client
const ownId = () => getUserInfo(store.getState())?._id ?? ''
const pending = () => store.getState().outbox.edits

/** Sends an edit of the account. Returns the message of a failure. */
const edit = (changes: UserFields, wasRead: UserFields = {}) =>
  sendEdit<UserFields, unknown>({
    record: `user/${ownId()}`,
    changes,
    findTakenBack: (edits) =>
      edits.some(({ name }) => name && name !== wasRead.name) ? wasRead : {},
    request: (profile, extensions) =>
      client.request(UPDATE_USER_INFO, { userId: ownId(), profile }, extensions),
  }).then(
    () => 'saved',
    ({ message }: Error) => message,
  )

/** Another device of the same user, whose requests are not held up. */
const editElsewhere = (name: string) =>
  request(
    UPDATE_USER_INFO,
    { userId: ownId(), profile: { name } },
    { editTimes: { name: Date.now() } },
  )

const profile = async () =>
  (await request(GET_OWN_PROFILE, { userId: ownId() })).getFullUser?.profile

/** Holds up the next request. Returns how to let it arrive, as often as the network likes. */
function holdUpNext(error: Error = new TimeOutError()) {
  let arrive = async (): Promise<unknown> => undefined
  jest.spyOn(client, 'request').mockImplementationOnce((...late) => {
    arrive = () => request(...late)
    return Promise.reject(error)
  })
  return () => arrive()
}

let time = Date.now()

beforeAll(openFamily)
beforeEach(() => {
  // Between two presses some time passes.
  jest.spyOn(Date, 'now').mockImplementation(() => (time += 10))
})
afterEach(() => jest.restoreAllMocks())

test('an edit that arrives late does not replace a later one, whichever device that came from', async () => {
  const arrive = holdUpNext()
  expect(await edit({ name: 'Late' })).toBe('The server gave no answer')
  await editElsewhere('Elsewhere')
  await arrive()
  expect(await profile()).toMatchObject({ name: 'Elsewhere' })

  const arriveAgain = holdUpNext()
  await edit({ name: 'Late' })
  expect(await edit({ name: 'Later' })).toBe('saved')
  await arriveAgain()
  expect(await profile()).toMatchObject({ name: 'Later' })
  expect(pending()).toEqual([])
})

test('a request that the network delivers twice does not undo a later edit', async () => {
  const requests = jest.spyOn(client, 'request')
  await edit({ name: 'First' })
  const [sent] = requests.mock.calls
  await editElsewhere('Second')
  if (sent) await request(...sent)
  expect(await profile()).toMatchObject({ name: 'Second' })
})

test('an edit that fails soon is sent again with the time of its press', async () => {
  holdUpNext(new Error('Network request failed'))
  const requests = jest.mocked(client.request)
  expect(await edit({ name: 'Twice' })).toBe('saved')
  const times = requests.mock.calls.map(([, , extensions]) => extensions)
  expect(times).toEqual([times[0], times[0]])
})

test('an edit without an answer stays pending until its field is saved, and another field leaves it alone', async () => {
  const arrive = holdUpNext()
  await edit({ name: 'Slow' })
  expect(await edit({ latestActiveAccountProfileId: 'home' })).toBe('saved')
  expect(pending()).toMatchObject([{ fields: { name: 'Slow' } }])
  await arrive()
  expect(await profile()).toMatchObject({ name: 'Slow', latestActiveAccountProfileId: 'home' })
  await edit({ name: 'Slow' })
  expect(pending()).toEqual([])
})

test('taking back an edit replaces only that edit', async () => {
  for (const isSetElsewhere of [false, true]) {
    await edit({ name: 'Read' })
    const arrive = holdUpNext()
    await edit({ name: 'Lost' })
    if (isSetElsewhere) await editElsewhere('Elsewhere')
    expect(await edit({}, { name: 'Read' })).toBe('saved')
    await arrive()
    expect(await profile()).toMatchObject({ name: isSetElsewhere ? 'Elsewhere' : 'Read' })
  }
})

test('an edit stays pending however many other edits fail after it', async () => {
  const arrive = holdUpNext()
  await edit({ name: 'Waiting' })
  const [waiting] = pending()
  if (!waiting) throw new Error('Nothing is pending')
  for (let index = 0; index < 200; index++) {
    store.dispatch(addEdit({ ...waiting, _id: `${index}`, record: `transaction/${index}` }))
  }
  expect(pending()).toContainEqual(waiting)
  store.dispatch(forgetOutbox(ownId()))
  await arrive()
})

test('what the server refuses is not pending', async () => {
  expect(await edit({ name: 'x'.repeat(2000) })).toBe('Bad request')
  expect(pending()).toEqual([])
})

test('the next user of the device does not wait for the requests of the former one', async () => {
  const answer = Promise.withResolvers<never>()
  const isSent = Promise.withResolvers<void>()
  jest.spyOn(client, 'request').mockImplementationOnce(() => {
    isSent.resolve()
    return answer.promise
  })
  const former = edit({ name: 'Former' })
  await isSent.promise
  const token = presentSession() ?? ''
  store.dispatch(setAccessToken('of the next user'))
  expect(await edit({ name: 'Next' })).toBe('saved')
  answer.reject(new TimeOutError())
  await former
  store.dispatch(setAccessToken(token))
})

test.each([-3_600_000, 3_600_000])(
  'a clock that is off by %d ms changes nothing once the server has answered',
  (error) => {
    store.dispatch(setClockDifference(0))
    const deviceTime = 1_000_000_000
    jest.spyOn(Date, 'now').mockReturnValue(deviceTime)
    // The answer took 400 ms, and a slower one says less.
    noteServerTime(deviceTime - 100 - error, deviceTime - 400)
    noteServerTime(deviceTime - 100 - error, deviceTime - 9000)
    expect(Math.abs(serverTime() - (deviceTime - error))).toBeLessThanOrEqual(400)
  },
)
