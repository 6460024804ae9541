/*
 * Checks that a group profile or a pin is created once when the server processes a request but its
 * answer is lost, and that a new one is created when the user really wants another. The tests run
 * against a server double that keeps its records between calls, so the expected counts build on
 * one another within a test. The first tests drop the request extensions, which leaves looking up
 * the record as the way to avoid a duplicate; the last test lets them through.
 */
import { client } from '@/core/server/client'
import { RequestTimeoutError } from '@/core/server/RequestTimeoutError'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { getUserInfo } from '@/core/store/selectors/user'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { removePendingProfileCreation } from '@/data/accountProfile/createServerProfile'
import { GET_ACCOUNT_PROFILES_BY_USER_ID } from '@/data/accountProfile/documents'
import { addNewPremiumProfile } from '@/data/accountProfile/profileOnServer'
import { createServerPin } from '@/data/pinPage/createServerPin'
import { GET_PIN_PAGES, REMOVE_PIN_PAGE } from '@/data/pinPage/documents'
import type { NewPin } from '@/data/pinPage/pinsOnDevice'
import { setUpFamily } from '@/test/setUpFamily'
import '@/test/Providers'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client', () => jest.requireActual('@/test/serverDouble'))

/**
 * Taken before any spy replaces it, so the helpers can reach the server double without using up a
 * mocked answer.
 */
const { request } = client

beforeAll(setUpFamily)
beforeEach(() => {
  // Other servers ignore the extensions of a request.
  const plain = request as (document: object, variables: unknown) => Promise<unknown>
  // Forwards only two arguments, so the creation id in the extensions never reaches the server
  // double.
  jest
    .spyOn(client, 'request')
    .mockImplementation((document, variables) => plain(document, variables))
})

/** Lets the server process the next request, but loses its answer. */
const loseAnswer = (error: Error) =>
  jest.mocked(client.request).mockImplementationOnce(async (document, variables) => {
    // The request has to finish before the error is thrown; otherwise the record would not exist
    // and a second attempt could not duplicate it.
    await request(document, variables)
    throw error
  })

const groupIds = async () => {
  const userId = getUserInfo(store.getState())?._id ?? ''
  const answer = await request(GET_ACCOUNT_PROFILES_BY_USER_ID, { userId })
  const groups = answer.getAccountProfilesByUserId?.filter((one) => one?.profileType === 'GROUP')
  return groups?.map((group) => group?._id ?? '') ?? []
}

test('creates a profile once when the answer is lost, and another one after the first has been used', async () => {
  const add = () => addNewPremiumProfile('GROUP', false)
  loseAnswer(new RequestTimeoutError())
  await add()
  await add()
  expect(await groupIds()).toHaveLength(1)

  // Two calls at the same time count as one wish: the number of groups goes from 1 to 2, not to 3.
  await Promise.all([add(), add()])
  expect(await groupIds()).toHaveLength(2)

  loseAnswer(new RequestTimeoutError())
  await add()
  const [known = '', ...others] = await groupIds()
  // The lost answer above left a third group with a pending creation. Neither the id of the first
  // listed group nor a call under another user may end it, so the next `add` still finds the third
  // group and the list stays the same.
  removePendingProfileCreation(known)
  // Another user works in a profile of their own on the same device.
  const user = getUserInfo(store.getState())
  store.dispatch(updateUserInfo({ _id: 'binh' }))
  removePendingProfileCreation('of Binh')
  if (user) store.dispatch(updateUserInfo(user))
  await add()
  expect(await groupIds()).toEqual([known, ...others])

  loseAnswer(new RequestTimeoutError())
  await add()
  // The id of the newest group does end its pending creation. The lost answer brought the count
  // from 3 to 4, and the next `add` makes the fifth group.
  removePendingProfileCreation((await groupIds()).at(-1) ?? '')
  await add()
  expect(await groupIds()).toHaveLength(5)
})

const lunches: NewPin = {
  screen: { name: 'TRANSACTION_HISTORY', path: '/transaction-history-pin' },
  title: 'Lunches',
  iconName: 'star',
  color: 'ACCENT1',
  filters: [{ type: 'date-range', codes: ['custom'], from: 1000, to: 2000 }],
  sort: { type: 1, orderBy: 11, groupBy: null },
}

test.each([
  ['when it fails soon and the app retries', new Error('The server gave no answer'), 'Lunches'],
  [
    'when it times out and the user saves it with another title',
    new RequestTimeoutError(),
    'Meals',
  ],
])('creates a pin once when its answer is lost: %s', async (_, error, title) => {
  const accountProfileId = getSelectedProfileId()
  // The icon name marks the pins of this case, so they can be counted whichever title they end up
  // with.
  const pin = { ...lunches, iconName: title }
  loseAnswer(error)
  await createServerPin(accountProfileId, pin).catch(() => undefined)
  // Runs only for 'Meals'. In the 'Lunches' case the titles are equal, and the retry within the
  // first call has to recover by itself.
  if (title !== pin.title) await createServerPin(accountProfileId, { ...pin, title })
  const { getPinpages } = await client.request(GET_PIN_PAGES, { accountProfileId })
  const made = getPinpages?.filter((found) => found?.iconName === title)
  // The array must match in length too, so a duplicate fails the test, as does a pin that kept its
  // old title.
  expect(made).toMatchObject([{ title }])
})

test('creates another pin when the user deleted the one whose answer was lost', async () => {
  // Removes the spy from `beforeEach`, so the extensions reach the server double again.
  jest.restoreAllMocks()
  const accountProfileId = getSelectedProfileId()
  const pin = { ...lunches, title: 'Deleted' }
  const ids = async () => {
    const { getPinpages } = await client.request(GET_PIN_PAGES, { accountProfileId })
    return getPinpages?.flatMap((found) => (found?.title === pin.title ? (found._id ?? '') : []))
  }
  // Passes on every argument, unlike `loseAnswer`, so the lost attempt also carries its creation
  // id.
  jest.spyOn(client, 'request').mockImplementationOnce(async (...sent) => {
    await request(...sent)
    throw new RequestTimeoutError()
  })
  await createServerPin(accountProfileId, pin).catch(() => undefined)
  const [first] = (await ids()) ?? []
  await client.request(REMOVE_PIN_PAGE, { _id: first })
  await createServerPin(accountProfileId, pin)
  // Exactly one pin may remain, and its id must differ from that of the deleted one.
  expect(await ids()).toEqual([expect.not.stringMatching(String(first))])
})
