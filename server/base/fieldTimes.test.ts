/*
 * Tests over real requests that the order in which edits were made decides the outcome, not the
 * order in which they arrive. The same two tests run for profiles and for pins, each on a record
 * that its suite creates first, and they build on each other: the seconds passed to `edit` and
 * `removeAt` continue from one test to the next, and the second test ends by deleting the record.
 * A last test checks the same rule between two members of a shared profile.
 */
import { sendRequest, startTestServer, stopTestServer, type TestUser } from '../test/clients.ts'
import { createSharedProfile } from '../test/records.ts'

// This hook must stay above the next one, because hooks run in the order of their definition and
// creating the profile needs a running server.
beforeAll(() => startTestServer())
afterAll(stopTestServer)

let an: TestUser
let binh: TestUser
let profileId: string

beforeAll(async () => {
  const family = await createSharedProfile('FAMILY', ['An', 'Binh'])
  ;[an, binh] = family.people
  profileId = family.profileId
})

const CREATE_PROFILE = `mutation {
  created: addPremiumAccountProfile(accountProfile: { name: "Home", profileType: "FAMILY" }) { _id }
}`
const UPDATE_PROFILE = `mutation ($id: String!, $name: String, $avatar: String) {
  updateAccountProfile(_id: $id, name: $name, avatar: $avatar) { _id }
}`
const READ_PROFILES = `query ($userId: String!) {
  read: getAccountProfilesByUserId(userId: $userId) { _id name avatar }
}`
const CREATE_PIN = `mutation ($profileId: String) { created: createPinpage(pinpage: {
  accountProfileId: $profileId, title: "June", screen: { name: "REPORT" }
}) { _id } }`
const UPDATE_PIN = `mutation ($id: String, $title: String, $color: String) {
  updatePinpage(pinpage: { _id: $id, title: $title, color: $color }) { _id }
}`
const READ_PINS = `query ($profileId: String) {
  read: getPinpages(accountProfileId: $profileId) { _id title color }
}`

/** Two fields of each kind of record, and the operations that read and change them. */
const kinds = [
  {
    kind: 'profile',
    fields: ['name', 'avatar'],
    values: ['http://tavi.ro/1', 'http://tavi.ro/2', 'http://tavi.ro/3'],
    create: CREATE_PROFILE,
    update: UPDATE_PROFILE,
    read: READ_PROFILES,
    remove: 'mutation ($id: String) { removed: removeAccountProfile(_id: $id) { isSuccess } }',
  },
  {
    kind: 'pin',
    fields: ['title', 'color'],
    values: ['ACCENT1', 'ACCENT2', 'ACCENT3'],
    create: CREATE_PIN,
    update: UPDATE_PIN,
    read: READ_PINS,
    remove: 'mutation ($id: String) { removed: removePinpage(_id: $id) { isSuccess } }',
  },
] as const

// The values of a kind must be valid for both of its fields, because the first test writes `early`
// to both.
describe.each(kinds)('a $kind', ({ fields, values, create, update, read, remove }) => {
  const [one, other] = fields
  const [early, late, latest] = values
  const creationId = `new ${one}`
  // A minute in the past, so that the edit times below (up to second 6) lie before their arrival.
  // The server lowers later times to the arrival time, which would blur their order.
  const start = Date.now() - 60_000
  // A function, because `an` and `profileId` are still unset while the suites are being defined.
  // The fixed `creationId` makes a second call a repeat of the same creation.
  const createRecord = () => sendRequest(an.token, create, { profileId }, { creationId })
  let id: string

  beforeAll(async () => {
    id = (await createRecord()).data.created._id
  })

  /** Sends an edit that was made at the given second. */
  const edit = (second: number, changes: object) => {
    const names = Object.keys(changes)
    // Gives every changed field the same time, so second 2 becomes `start + 2000`. The server
    // looks times up by field group, so this works for fields whose group has the same name as the
    // field.
    const editTimes = Object.fromEntries(names.map((name) => [name, start + second * 1000]))
    return sendRequest(an.token, update, { id, ...changes }, { editTimes })
  }
  // Sends the variables of both read queries, since profiles are read by user and pins by profile.
  // Results in undefined if the record is not listed.
  const find = async () => {
    const { data } = await sendRequest(an.token, read, { userId: an.id, profileId })
    return data.read.find((record: { _id: string }) => record._id === id)
  }

  test('keeps the latest edit of each field if requests arrive late or twice', async () => {
    await edit(2, { [one]: late })
    // For the first field, second 1 is older than the stored second 2, so `early` is dropped. The
    // other field has no later edit and takes it, although both came in one request.
    await edit(1, { [one]: early, [other]: early })
    expect(await find()).toMatchObject({ [one]: late, [other]: early })
    await edit(3, { [one]: latest })
    await edit(2, { [one]: late })
    expect(await find()).toMatchObject({ [one]: latest, [other]: early })
  })

  test('is not deleted if it was edited later, and is not created again after its deletion', async () => {
    const removeAt = (second: number) =>
      sendRequest(an.token, remove, { id }, { editTimes: { isDeleted: start + second * 1000 } })
    await edit(5, { [one]: late })
    // The edit at second 5 is later than this deletion at second 4, so the deletion is refused and
    // the record stays.
    expect((await removeAt(4)).error).toBe('This record has changed')
    const isRemoved = { data: { removed: { isSuccess: true } } }
    expect(await removeAt(6)).toMatchObject(isRemoved)
    // The same request arrives twice.
    expect(await removeAt(6)).toMatchObject(isRemoved)
    // Uses the same `creationId` as at the start, like a creation request that is repeated after
    // the deletion.
    expect((await createRecord()).error).toBe('This record was deleted')
    expect(await find()).toBeUndefined()
  })
})

test("does not replace a member's edit when an earlier edit by another member arrives late", async () => {
  const rename = (member: TestUser, name: string, time: number) =>
    sendRequest(
      member.token,
      UPDATE_PROFILE,
      { id: profileId, name },
      { editTimes: { name: time } },
    )
  const now = Date.now()
  // The later edit is sent first. The second one is 10 ms older, so its name must be ignored,
  // although it comes from another member.
  await rename(binh, 'Nhà', now - 10)
  await rename(an, 'Home', now - 20)
  const { data } = await sendRequest(an.token, READ_PROFILES, { userId: an.id })
  // An array must match in length, too. The profile that the suite above created for the same user
  // must therefore be gone by now.
  expect(data.read).toMatchObject([{ name: 'Nhà' }])
})
