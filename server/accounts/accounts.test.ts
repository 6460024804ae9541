import {
  ask,
  Device,
  lastMail,
  PASSWORD,
  signUp,
  startTestServer,
  stopTestServer,
  toDigest,
} from '../test/clients.ts'

beforeAll(() => startTestServer())
afterAll(() => stopTestServer())

const GET_FULL_USER = `query getFullUser($userId: String!) {
  getFullUser(userId: $userId) { _id language profile { name hasPass } emails { address verified } accountProfiles { name } }
}`

test('somebody signs up, verifies the address and loads the account', async () => {
  const an = await signUp('An')
  const { data } = await ask(an.token, GET_FULL_USER, { userId: an.id })
  expect(data.getFullUser).toEqual({
    _id: an.id,
    language: null,
    profile: { name: 'An', hasPass: true },
    emails: [{ address: 'an@example.vn', verified: true }],
    accountProfiles: [],
  })
})
