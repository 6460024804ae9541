/*
 * Checks that sendEdit lets the latest edit win, whatever order requests arrive in, and that the
 * outbox keeps just the edits without an answer. Edits go through sendEdit to a server double,
 * which compares the time sent with each field. The tests hold a request back and deliver it
 * later, or edit the same account directly as another device would. Store, account and clock are
 * shared, so edits left pending by one test are seen by the next.
 */
import { client } from '@/core/server/client'
import { RequestTimeoutError } from '@/core/server/RequestTimeoutError'
import { getSessionToken } from '@/core/store/getSessionToken'
import { getUserInfo } from '@/core/store/selectors/user'
import { getServerTime, updateServerClock } from '@/core/store/serverClock'
import { setClockDifference } from '@/core/store/slices/app'
import { addEdit, deleteUserOutbox } from '@/core/store/slices/outbox'
import { setAccessToken } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import type { UserFields } from '@/core/types/user'
import { GET_OWN_PROFILE, UPDATE_USER_INFO } from '@/data/user/documents'
import { setUpFamily } from '@/test/setUpFamily'
import { sendEdit } from './sendEdit'
import '@/test/Providers'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

/**
 * The double's own function, taken before any spy is set. Calls through it are neither held back
 * nor recorded.
 */
const { request } = client
const getOwnId = () => getUserInfo(store.getState())?._id ?? ''
const getPendingEdits = () => store.getState().outbox.edits

/** Saves an edit of the account. Returns "saved" or the message of the error. */
const edit = (changes: UserFields, wasRead: UserFields = {}) =>
  sendEdit<UserFields, unknown>({
    record: `user/${getOwnId()}`,
    changes,
    // Stands for a form that was opened with the values in wasRead. If a pending edit holds
    // another name, the form's name has to be sent again. With the default of no values, nothing
    // is reverted.
    findRevertedFields: (edits) =>
      edits.some(({ name }) => name && name !== wasRead.name) ? wasRead : {},
    request: (profile, extensions) =>
      client.request(UPDATE_USER_INFO, { userId: getOwnId(), profile }, extensions),
  }).then(
    () => 'saved',
    ({ message }: Error) => message,
  )

/** Edits the name on another device of the same user. */
const editElsewhere = (name: string) =>
  request(
    UPDATE_USER_INFO,
    { userId: getOwnId(), profile: { name } },
    { editTimes: { name: Date.now() } },
  )

const profile = async () =>
  (await request(GET_OWN_PROFILE, { userId: getOwnId() })).getFullUser?.profile

/** Times out the next request before it reaches the server. Returns a function that delivers it, as often as it is called. */
function holdNextRequest(error: Error = new RequestTimeoutError()) {
  // Replaced once the held request is made. Until then there is nothing to deliver, which is why
  // the caller gets a wrapper and not this function itself.
  let deliver = async (): Promise<unknown> => undefined
  jest.spyOn(client, 'request').mockImplementationOnce((...args) => {
    deliver = () => request(...args)
    return Promise.reject(error)
  })
  return () => deliver()
}

/**
 * Kept outside the hook so that it goes on rising from test to test. The account on the double
 * keeps the times of earlier edits, and an edit with an older time would be ignored.
 */
let time = Date.now()

beforeAll(setUpFamily)
beforeEach(() => {
  // Make every edit later than the one before.
  jest.spyOn(Date, 'now').mockImplementation(() => (time += 10))
})
afterEach(() => jest.restoreAllMocks())

test('does not replace a later edit, from this or another device, when a request arrives late', async () => {
  const deliver = holdNextRequest()
  expect(await edit({ name: 'Late' })).toBe('The server gave no answer')
  await editElsewhere('Elsewhere')
  await deliver()
  expect(await profile()).toMatchObject({ name: 'Elsewhere' })

  const deliverAgain = holdNextRequest()
  await edit({ name: 'Late' })
  // Saving Later also clears the unanswered Late from the outbox, as both set the name.
  expect(await edit({ name: 'Later' })).toBe('saved')
  await deliverAgain()
  expect(await profile()).toMatchObject({ name: 'Later' })
  expect(getPendingEdits()).toEqual([])
})

test('does not undo a later edit when the network delivers a request twice', async () => {
  const requests = jest.spyOn(client, 'request')
  await edit({ name: 'First' })
  const [sent] = requests.mock.calls
  await editElsewhere('Second')
  // Repeats the same arguments, including the original edit time, which is older than that of
  // Second.
  if (sent) await request(...sent)
  expect(await profile()).toMatchObject({ name: 'Second' })
})

test('retries a failed request with the time of the original edit', async () => {
  holdNextRequest(new Error('Network request failed'))
  const requests = jest.mocked(client.request)
  expect(await edit({ name: 'Twice' })).toBe('saved')
  const times = requests.mock.calls.map(([, , extensions]) => extensions)
  // Fails unless there were exactly two requests with equal times. A new time on the retry could
  // replace an edit made between the two.
  expect(times).toEqual([times[0], times[0]])
})

test('keeps an unanswered edit pending until its field is saved, even if another field is saved before', async () => {
  const deliver = holdNextRequest()
  await edit({ name: 'Slow' })
  expect(await edit({ latestActiveAccountProfileId: 'home' })).toBe('saved')
  expect(getPendingEdits()).toMatchObject([{ fields: { name: 'Slow' } }])
  // Times are compared for the name alone, so the later edit of the other field does not block
  // this one.
  await deliver()
  expect(await profile()).toMatchObject({ name: 'Slow', latestActiveAccountProfileId: 'home' })
  await edit({ name: 'Slow' })
  expect(getPendingEdits()).toEqual([])
})

test('replaces only the pending edit when the user changes a field back', async () => {
  for (const isSetElsewhere of [false, true]) {
    await edit({ name: 'Read' })
    const deliver = holdNextRequest()
    await edit({ name: 'Lost' })
    if (isSetElsewhere) await editElsewhere('Elsewhere')
    // The revert is timed 1 ms after the pending edit. If Lost was saved at 1000, Read gets 1001:
    // enough to beat Lost when it arrives late, but not an edit made elsewhere at 1010.
    expect(await edit({}, { name: 'Read' })).toBe('saved')
    await deliver()
    expect(await profile()).toMatchObject({ name: isSetElsewhere ? 'Elsewhere' : 'Read' })
  }
})

test('keeps an edit pending when 200 other edits fail after it', async () => {
  const deliver = holdNextRequest()
  await edit({ name: 'Waiting' })
  const [waiting] = getPendingEdits()
  if (!waiting) throw new Error('Nothing is pending')
  for (let index = 0; index < 200; index++) {
    // Copies the waiting edit with its state, so each one is an unanswered edit of a different
    // record.
    store.dispatch(addEdit({ ...waiting, _id: `${index}`, record: `transaction/${index}` }))
  }
  expect(getPendingEdits()).toContainEqual(waiting)
  // The next test expects an empty outbox, so the waiting edit and its copies have to go.
  store.dispatch(deleteUserOutbox(getOwnId()))
  await deliver()
})

test('does not keep a refused edit pending', async () => {
  expect(await edit({ name: 'x'.repeat(2000) })).toBe('Bad request')
  expect(getPendingEdits()).toEqual([])
})

test('sends an edit of the next user while a request of the previous user is still running', async () => {
  const answer = Promise.withResolvers<never>()
  const isSent = Promise.withResolvers<void>()
  jest.spyOn(client, 'request').mockImplementationOnce(() => {
    isSent.resolve()
    return answer.promise
  })
  const former = edit({ name: 'Former' })
  // The session is compared right before the request. If the token changed earlier, the edit would
  // end with SessionEndedError and the mock would be left for the next user's edit.
  await isSent.promise
  const token = getSessionToken() ?? ''
  store.dispatch(setAccessToken('of the next user'))
  expect(await edit({ name: 'Next' })).toBe('saved')
  answer.reject(new RequestTimeoutError())
  await former
  store.dispatch(setAccessToken(token))
})

test.each([-3_600_000, 3_600_000])(
  'corrects a device clock that is off by %d ms once the server has answered',
  (error) => {
    store.dispatch(setClockDifference(0))
    const deviceTime = 1_000_000_000
    // Replaces the advancing clock from beforeEach, as the durations below must be exact.
    jest.spyOn(Date, 'now').mockReturnValue(deviceTime)
    // The first answer took 400 ms. The second one was slower, so it is less precise.
    updateServerClock(deviceTime - 100 - error, deviceTime - 400)
    updateServerClock(deviceTime - 100 - error, deviceTime - 9000)
    // With an error of 3,600,000 the right time is 996,400,000. The server's time was 100 ms older
    // than that when the answer came, and the 400 ms of the faster answer bound the deviation.
    expect(Math.abs(getServerTime() - (deviceTime - error))).toBeLessThanOrEqual(400)
  },
)
