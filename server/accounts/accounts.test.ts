/*
 * Checks sign-up, login, password changes and account deletion from the outside, together with
 * picture uploads and the limits on requests. A `Device` is a live connection that calls the
 * server's methods and collects the records it receives, while `sendRequest` sends a GraphQL query
 * with a login token. Most tests change an account through a device and then use `load` to see
 * what a token still gives access to. One server runs for the whole file, so accounts stay from
 * test to test, and each test signs up names of its own.
 */
import { settings } from '../settings.ts'
import {
  Device,
  getLatestMailLink,
  PASSWORD,
  sendRequest,
  signUp,
  startTestServer,
  stopTestServer,
  type TestUser,
  toDigest,
} from '../test/clients.ts'

beforeAll(() => startTestServer())
afterAll(() => stopTestServer())

const GET_FULL_USER = `query getFullUser($userId: String!) { getFullUser(userId: $userId) {
  _id language profile { name hasPass } emails { address verified } accountProfiles { name }
} }`

const load = ({ id, token }: TestUser) => sendRequest(token, GET_FULL_USER, { userId: id })

const logIn = (device: Device, email: string, password: string) =>
  device.call('login', { user: { email }, password: toDigest(password) })

/**
 * Returns the token at the end of a mailed link. `getLatestMailLink` gives the newest mail, so
 * read it before the next one is sent.
 */
const getLinkToken = (mail: string) => mail.split('token=')[1]

test('signs a user up, verifies the address and signs the user in on another device', async () => {
  const an = await signUp('An')
  expect((await load(an)).data.getFullUser).toEqual({
    _id: an.id,
    language: null,
    profile: { name: 'An', hasPass: true },
    emails: [{ address: 'an@example.vn', verified: true }],
    accountProfiles: [],
  })

  const tablet = await Device.connect()
  // A wrong password and an unknown address must give the same error, or the answer would reveal
  // who has an account.
  await expect(logIn(tablet, an.address, 'wrong')).rejects.toThrow('Login failed')
  await expect(logIn(tablet, 'nobody@example.vn', PASSWORD)).rejects.toThrow('Login failed')
  const { id, token } = await logIn(tablet, 'AN@example.vn', PASSWORD)
  expect(tablet.records('users')).toMatchObject([{ _id: id, profile: { name: 'An' } }])

  await tablet.call('logout')
  expect(tablet.records('users')).toEqual([])
  // Logging out revokes the tablet's token only. The token from the sign-up belongs to another
  // device and still works below.
  expect(await load({ ...an, token })).toEqual({ error: 'Not authorized' })
  await expect(tablet.call('login', { resume: token })).rejects.toThrow('Login failed')
  expect((await load(an)).error).toBeUndefined()
})

test('accepts a verification link twice, but no other link as a verification', async () => {
  const device = await Device.connect()
  const email = 'oanh@example.vn'
  const password = toDigest(PASSWORD)
  const { id } = await device.call('createUser', { email, password, profile: { name: 'Oanh' } })
  await device.call('forgotPassword', { email })
  // The latest mail is the one for a new password. Its token must not count as a verification,
  // although it was sent to the same address.
  await expect(device.call('verifyEmail', getLinkToken(getLatestMailLink()))).rejects.toThrow(
    'Not allowed',
  )
  await device.call('resendVerificationEmail', email)
  const link = getLinkToken(getLatestMailLink())
  expect(await device.call('verifyEmail', link)).toEqual({ id })
  // The second call finds the address already verified and returns the same id instead of an
  // error.
  expect(await device.call('verifyEmail', link)).toEqual({ id })
})

test('refuses a second account for the same address in another letter case', async () => {
  await signUp('Binh')
  const device = await Device.connect()
  const account = { password: toDigest(PASSWORD), profile: { name: 'Binh' } }
  const again = device.call('createUser', { ...account, email: 'BINH@example.vn' })
  await expect(again).rejects.toThrow('Email already exists')
})

test('accepts a request again whose answer was lost, but only with the right password', async () => {
  const phone = await Device.connect()
  const email = 'minh@example.vn'
  const signUpAs = (name: string, password: string, device = phone) =>
    device.call('createUser', { email, password: toDigest(password), profile: { name } })
  const { id } = await signUpAs('Min', PASSWORD)
  // Repeating the sign-up with the right password, while the address is unverified, keeps the
  // account and only takes over the new name.
  const minh = await signUpAs('Minh', PASSWORD)
  expect(minh.id).toBe(id)
  expect((await load(minh)).data.getFullUser.profile.name).toBe('Minh')
  const stranger = await Device.connect()
  await expect(signUpAs('X', 'Other-1', stranger)).rejects.toThrow('Email already exists')

  const change = (old: string, next: string) =>
    phone.call('changePassword', toDigest(old), toDigest(next))
  await change(PASSWORD, 'Other-1')
  // The old password no longer matches here, but the new one is already the current one, so the
  // repeated request succeeds. In the next call neither matches.
  await change(PASSWORD, 'Other-1')
  await expect(change(PASSWORD, 'Third-1')).rejects.toThrow('Incorrect password')

  await phone.call('forgotPassword', { email })
  const link = getLinkToken(getLatestMailLink())
  const reset = (password: string) => stranger.call('resetPassword', link, toDigest(password))
  await reset('Fourth-1')
  // The link is used up, but 'Fourth-1' is already the current password, so the server answers
  // with the same account. Another password would need an unused link and is refused.
  expect((await reset('Fourth-1')).id).toBe(id)
  await expect(reset('Fifth-1')).rejects.toThrow('Not allowed')
  // The link has verified the address, so this is no longer an unfinished sign-up.
  await expect(signUpAs('Minh', 'Fourth-1', stranger)).rejects.toThrow('Email already exists')

  const google = { googleSignIn: true, idToken: 'dev:nga@example.vn', accessToken: '' }
  settings.devProviderLogin = true
  const nga = await stranger.call('login', google)
  settings.devProviderLogin = false
  // The account came from a provider and has no password, so the first call sets one. The second
  // succeeds because the password is the same, and a different one is refused because
  // `setPassword` cannot replace a password.
  const setFirst = (password: string) => stranger.call('setPassword', nga.token, toDigest(password))
  await setFirst(PASSWORD)
  await setFirst(PASSWORD)
  await expect(setFirst('Other-1')).rejects.toThrow('Not allowed')
})

test('signs out all other devices when the password is reset, and accepts the link once', async () => {
  const chi = await signUp('Chi')
  await chi.device.call('forgotPassword', { email: chi.address })
  const link = getLinkToken(getLatestMailLink())
  const browser = await Device.connect()
  const { token } = await browser.call('resetPassword', link, toDigest('Other-1'))
  // The reset kept no token of this account, because the browser was not signed in. The token
  // returned to the browser was created afterwards, so it is valid.
  expect(await load(chi)).toEqual({ error: 'Not authorized' })
  expect((await load({ ...chi, token })).error).toBeUndefined()
  await expect(browser.call('resetPassword', link, toDigest('Third-1'))).rejects.toThrow()

  // `resetPassword` returns a token but does not sign the connection in, and `changePassword`
  // needs a signed-in session.
  await browser.call('login', { resume: token })
  const wrong = browser.call('changePassword', toDigest(PASSWORD), toDigest('Third-1'))
  await expect(wrong).rejects.toThrow('Incorrect password')
  await browser.call('changePassword', toDigest('Other-1'), toDigest('Third-1'))
  // Changing the password keeps the token of the session that asked for it, unlike the reset
  // above, which signed out Chi's first device.
  expect((await load({ ...chi, token })).error).toBeUndefined()
})

test('accepts the link of any mail for a new password, but only one of them', async () => {
  const { device, address: email } = await signUp('Phong')
  await device.call('forgotPassword', { email })
  const first = getLinkToken(getLatestMailLink())
  await device.call('forgotPassword', { email })
  const second = getLinkToken(getLatestMailLink())
  const browser = await Device.connect()
  // Either mail may be used, even the older one. Using it also makes the other link worthless,
  // although nobody has opened that one.
  await browser.call('resetPassword', first, toDigest('Other-1'))
  const again = browser.call('resetPassword', second, toDigest('Third-1'))
  await expect(again).rejects.toThrow('Not allowed')
})

test('verifies the address when the password is reset', async () => {
  const device = await Device.connect()
  const email = 'khanh@example.vn'
  await device.call('createUser', {
    email,
    password: toDigest(PASSWORD),
    profile: { name: 'Khanh' },
  })
  // No verification link is opened in this test, so only the reset can have verified the address.
  await device.call('forgotPassword', { email })
  const khanh = await device.call(
    'resetPassword',
    getLinkToken(getLatestMailLink()),
    toDigest('Other-1'),
  )
  expect((await load(khanh)).data.getFullUser.emails[0].verified).toBe(true)
})

test('deletes an account and disconnects its other devices', async () => {
  const dung = await signUp('Dung')
  const tablet = await Device.connect()
  await tablet.call('login', { resume: dung.token })
  // Start waiting before the deletion, so that the closing of the tablet's connection cannot be
  // missed.
  const lost = tablet.waitUntilClosed()
  expect(await dung.device.call('wipeAccount', dung.token)).toBe(true)
  await lost
  // The token still leads to the deleted account, so the error is 'Invalid user' and not 'Not
  // authorized'. Queries that need no user keep working with it, but it cannot resume a session.
  expect(await load(dung)).toEqual({ error: 'Invalid user' })
  expect((await sendRequest(dung.token, '{ getCurrencies { code } }')).error).toBeUndefined()
  await expect(dung.device.call('login', { resume: dung.token })).rejects.toThrow('Login failed')
  expect((await load(await signUp('Dung'))).data.getFullUser.profile.name).toBe('Dung')
})

test('accepts a development login only if the settings allow it', async () => {
  const phone = await Device.connect()
  const request = { googleSignIn: true, idToken: 'dev:giang@example.vn', accessToken: '' }
  // With the setting off, the same request fails that succeeds below. The setting is shared by the
  // whole process, so it is switched off again for the later tests.
  await expect(phone.call('login', request)).rejects.toThrow('Login failed')
  settings.devProviderLogin = true
  await phone.call('login', request)
  settings.devProviderLogin = false
  expect(phone.records('users')).toMatchObject([
    { emails: [{ address: 'giang@example.vn', verified: true }], profile: { hasPass: false } },
  ])
})

test('stores and serves pictures, and refuses other files', async () => {
  const guest = await Device.connect()
  const png = Uint8Array.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a, 1])
  // The upload names no file type and the guest is not signed in, so the content type checked
  // below cannot come from the request.
  const upload = (fileData: Uint8Array) =>
    guest.call('awsUploadPhoto', { photoCategory: 'USER_PICTURE', fileData })
  const { url } = await upload(png)
  const answer = await fetch(url)
  expect(answer.headers.get('content-type')).toBe('image/png')
  expect(new Uint8Array(await answer.arrayBuffer())).toEqual(png)
  await expect(upload(Buffer.from('<svg onload="alert(1)"/>'))).rejects.toThrow('Bad request')
})

test('does not quote the request in an error', async () => {
  const an = await signUp('Hoa')
  // 'Invalid user' is also the server's real error for a deleted account. An error that quoted
  // this text from the request could be mistaken for it.
  const query = `mutation ($name: Int) { updateUser(userId: "Invalid user", profile: { name: $name }) { _id } }`
  expect(await sendRequest(an.token, query, { name: 'Invalid user' })).toEqual({
    error: 'Bad request',
  })
  expect(await sendRequest(an.token, '{ Invalid user }')).toEqual({ error: 'Bad request' })
})

test('refuses requests that are too long', async () => {
  const long = 'x'.repeat(2_000_000)
  expect(await sendRequest(null, '{ getCurrencies { code } }', { long })).toEqual({
    error: 'Bad request',
  })
  // At about 29,000 characters, this is far shorter than the request above, so it has to be
  // refused for the query itself.
  const many = Array.from({ length: 1000 }, (_, index) => `a${index}: getCurrencies { code }`)
  expect(await sendRequest(null, `{ ${many.join(' ')} }`)).toEqual({ error: 'Bad request' })
})

test('refuses to send the same field many times under different names', async () => {
  // A single small field under two aliases is enough for a refusal, so this does not depend on the
  // length.
  const query = '{ getTutorialByFeatureId(featureId: "record-by-chat-en") { a: count b: count } }'
  expect(await sendRequest(null, query)).toEqual({ error: 'Bad request' })
})
