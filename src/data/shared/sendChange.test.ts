/*
 * Checks how sendChange queues, repeats and settles the changes of one profile, with a server
 * double in place of the client. A spy on client.request lets a single request hang, fail or time
 * out, and the tests then compare the answers with what stays in the outbox. They share one store
 * and one profile, so a rename left open by one test would show up as tried in the next.
 */
import { client } from '@/core/server/client'
import { TimeOutError } from '@/core/server/TimeOutError'
import { presentSession } from '@/core/store/presentSession'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import { setAccessToken } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { UPDATE_ACCOUNT_PROFILE } from '@/data/accountProfile/documents'
import { openFamily } from '@/test/openFamily'
import { sendChange } from './sendChange'
import '@/test/Providers'

jest.mock('@/core/navigation/navigationRef')
// Jest moves this call above the imports, so sendChange and the tests use the same double.
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

interface Name {
  name: string
}

/** Changes the name of the profile; answers what was open when its turn came, and the name on the server then. */
function rename(name: string) {
  const id = selectedProfileId()
  let open: readonly Partial<Name>[] = []
  return sendChange<Name, unknown>({
    thing: `profile/${id}`,
    choose: () => ({ name }),
    request(fields, order, tried) {
      // Runs again when the request is repeated, so the result shows what was open at the last
      // try.
      open = tried
      return client.request(UPDATE_ACCOUNT_PROFILE, { id, ...fields }, order)
    },
  }).then(
    (answer) => ({ answer, open }),
    ({ message }: Error) => message,
  )
}

/**
 * Taken before any spy is set, so it reaches the double even while client.request is mocked.
 */
const { request } = client
const sent = () => store.getState().outbox.changes
const nameIs = (name: string) => ({ answer: { updateAccountProfile: { name } } })

beforeAll(openFamily)
afterEach(() => jest.restoreAllMocks())

test('a change that hangs lets none overtake it, and one that failed soon is tried again in its turn', async () => {
  // Holds the first request back until both renames are in line.
  const line = Promise.withResolvers<void>()
  const requests = jest.spyOn(client, 'request')
  requests.mockImplementationOnce(async () => {
    await line.promise
    throw new Error('Network request failed')
  })
  const slow = rename('Slow')
  const later = rename('Later')
  line.resolve()
  // The first try failed without an answer, so its id stays in the outbox and the repetition finds
  // Slow itself among the tried. Its answer settles the change, which leaves nothing open for
  // Later.
  expect(await slow).toMatchObject({ ...nameIs('Slow'), open: [{ name: 'Slow' }] })
  expect(await later).toMatchObject({ ...nameIs('Later'), open: [] })
  expect(sent()).toEqual([])
})

test('what was never answered stays open until a later change, and is not done after it', async () => {
  let arrive = async (): Promise<unknown> => undefined
  jest.spyOn(client, 'request').mockImplementationOnce(async (...late) => {
    arrive = () => request(...late)
    throw new TimeOutError()
  })
  expect(await rename('Lost')).toBe('The server gave no answer')
  // Found passes the id of Lost's try in overtakes, which is how the double knows to refuse Lost
  // when it arrives.
  expect(await rename('Found')).toMatchObject({ ...nameIs('Found'), open: [{ name: 'Lost' }] })
  await expect(arrive()).rejects.toThrow('Overtaken')
  expect(await rename('Found')).toMatchObject({ open: [] })
})

test('what hangs in one tab does not undo what was changed in another', async () => {
  const inOtherTab = (id: string) =>
    request(
      UPDATE_ACCOUNT_PROFILE,
      { id: selectedProfileId(), name: 'Later' },
      { changeId: 'later', overtakes: [id] },
    )
  jest.spyOn(client, 'request').mockImplementationOnce(async (...slow) => {
    // The id can be read here because noteTry is dispatched before the request is made.
    await inOtherTab(sent()[0]?.tries[0] ?? '')
    return request(...slow)
  })
  expect(await rename('Slow')).toBe('Overtaken')
  const present = await request(UPDATE_ACCOUNT_PROFILE, { id: selectedProfileId() })
  expect(present).toMatchObject(nameIs('Later').answer)
})

test('who changes something else leaves alone what hangs, and its answer is awaited', async () => {
  let arrive = async (): Promise<unknown> => undefined
  jest.spyOn(client, 'request').mockImplementationOnce(async (...slow) => {
    arrive = () => request(...slow)
    throw new TimeOutError()
  })
  await rename('Slow')
  const id = selectedProfileId()
  await sendChange({
    thing: `profile/${id}`,
    // Shares no field with the open rename, so that try is not listed in overtakes and may still
    // be carried out.
    choose: () => ({ avatar: 'house.png' }),
    request: (fields, order) => client.request(UPDATE_ACCOUNT_PROFILE, { id, ...fields }, order),
  })
  expect(sent()).toMatchObject([{ fields: { name: 'Slow' } }])
  expect(await arrive()).toMatchObject(nameIs('Slow').answer)
  // Settles the open name, so that the next test starts with an empty outbox.
  await rename('Slow')
})

test('the next person on the device does not wait for what the former one has sent', async () => {
  const line = Promise.withResolvers<never>()
  const isAsked = Promise.withResolvers<void>()
  jest.spyOn(client, 'request').mockImplementationOnce(() => {
    isAsked.resolve()
    return line.promise
  })
  const former = rename('Former')
  // With a new token any sooner, send would throw SessionOverError before it reached the mock.
  await isAsked.promise
  const token = presentSession() ?? ''
  store.dispatch(setAccessToken('of the next person'))
  expect(await rename('Next')).toMatchObject(nameIs('Next'))
  line.reject(new TimeOutError())
  await former
  store.dispatch(setAccessToken(token))
})

test('what the server refuses is not open', async () => {
  await rename('Known')
  expect(await rename('x'.repeat(2000))).toBe('Bad request')
  expect(sent()).toEqual([])
})
