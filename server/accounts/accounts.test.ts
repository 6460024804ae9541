import { settings } from '../settings.ts'
import {
  ask,
  Device,
  lastMail,
  PASSWORD,
  type Person,
  signUp,
  startTestServer,
  stopTestServer,
  toDigest,
} from '../test/clients.ts'

beforeAll(() => startTestServer())
afterAll(() => stopTestServer())

const GET_FULL_USER = `query getFullUser($userId: String!) { getFullUser(userId: $userId) {
  _id language profile { name hasPass } emails { address verified } accountProfiles { name }
} }`

const load = ({ id, token }: Person) => ask(token, GET_FULL_USER, { userId: id })

const logIn = (device: Device, email: string, password: string) =>
  device.call('login', { user: { email }, password: toDigest(password) })

const tokenOf = (mail: string) => mail.split('token=')[1]

test('somebody signs up, verifies the address and signs in on another device', async () => {
  const an = await signUp('An')
  expect((await load(an)).data.getFullUser).toEqual({
    _id: an.id,
    language: null,
    profile: { name: 'An', hasPass: true },
    emails: [{ address: 'an@example.vn', verified: true }],
    accountProfiles: [],
  })

  const tablet = await Device.connect()
  await expect(logIn(tablet, an.address, 'wrong')).rejects.toThrow('Login failed')
  await expect(logIn(tablet, 'nobody@example.vn', PASSWORD)).rejects.toThrow('Login failed')
  const { id, token } = await logIn(tablet, 'AN@example.vn', PASSWORD)
  expect(tablet.records('users')).toMatchObject([{ _id: id, profile: { name: 'An' } }])

  await tablet.call('logout')
  expect(tablet.records('users')).toEqual([])
  expect(await load({ ...an, token })).toEqual({ error: 'Not authorized' })
  await expect(tablet.call('login', { resume: token })).rejects.toThrow('Login failed')
  expect((await load(an)).error).toBeUndefined()
})

test('a used link of a verified address says so, and nothing else verifies an address', async () => {
  const device = await Device.connect()
  const email = 'oanh@example.vn'
  const password = toDigest(PASSWORD)
  const { id } = await device.call('createUser', { email, password, profile: { name: 'Oanh' } })
  await device.call('forgotPassword', { email })
  await expect(device.call('verifyEmail', tokenOf(lastMail()))).rejects.toThrow('Not allowed')
  await device.call('resendVerificationEmail', email)
  const link = tokenOf(lastMail())
  expect(await device.call('verifyEmail', link)).toEqual({ id })
  expect(await device.call('verifyEmail', link)).toEqual({ id })
})

test('an address has one account, whatever the letter case', async () => {
  await signUp('Binh')
  const device = await Device.connect()
  const account = { password: toDigest(PASSWORD), profile: { name: 'Binh' } }
  const again = device.call('createUser', { ...account, email: 'BINH@example.vn' })
  await expect(again).rejects.toThrow('Email already exists')
})

test('a new password ends all other sign-ins, and its link works once', async () => {
  const chi = await signUp('Chi')
  await chi.device.call('forgotPassword', { email: chi.address })
  const link = tokenOf(lastMail())
  const browser = await Device.connect()
  const { token } = await browser.call('resetPassword', link, toDigest('Other-1'))
  expect(await load(chi)).toEqual({ error: 'Not authorized' })
  expect((await load({ ...chi, token })).error).toBeUndefined()
  await expect(browser.call('resetPassword', link, toDigest('Third-1'))).rejects.toThrow()

  await browser.call('login', { resume: token })
  const wrong = browser.call('changePassword', toDigest(PASSWORD), toDigest('Third-1'))
  await expect(wrong).rejects.toThrow('Incorrect password')
  await browser.call('changePassword', toDigest('Other-1'), toDigest('Third-1'))
  expect((await load({ ...chi, token })).error).toBeUndefined()
})

test('the link to a new password verifies the address too', async () => {
  const device = await Device.connect()
  const email = 'khanh@example.vn'
  await device.call('createUser', {
    email,
    password: toDigest(PASSWORD),
    profile: { name: 'Khanh' },
  })
  await device.call('forgotPassword', { email })
  const khanh = await device.call('resetPassword', tokenOf(lastMail()), toDigest('Other-1'))
  expect((await load(khanh)).data.getFullUser.emails[0].verified).toBe(true)
})

test('a wiped account is gone, and its devices learn of it', async () => {
  const dung = await signUp('Dung')
  const tablet = await Device.connect()
  await tablet.call('login', { resume: dung.token })
  const lost = tablet.ended()
  expect(await dung.device.call('wipeAccount', dung.token)).toBe(true)
  await lost
  expect(await load(dung)).toEqual({ error: 'Invalid user' })
  expect((await ask(dung.token, '{ getCurrencies { code } }')).error).toBeUndefined()
  await expect(dung.device.call('login', { resume: dung.token })).rejects.toThrow('Login failed')
  expect((await load(await signUp('Dung'))).data.getFullUser.profile.name).toBe('Dung')
})

test('a provider vouches for an address only where the settings let anybody do so', async () => {
  const phone = await Device.connect()
  const request = { googleSignIn: true, idToken: 'dev:giang@example.vn', accessToken: '' }
  await expect(phone.call('login', request)).rejects.toThrow('Login failed')
  settings.devProviderLogin = true
  await phone.call('login', request)
  settings.devProviderLogin = false
  expect(phone.records('users')).toMatchObject([
    { emails: [{ address: 'giang@example.vn', verified: true }], profile: { hasPass: false } },
  ])
})

test('a picture is kept when it is one, and can be fetched', async () => {
  const guest = await Device.connect()
  const png = Uint8Array.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a, 1])
  const upload = (fileData: Uint8Array) =>
    guest.call('awsUploadPhoto', { photoCategory: 'USER_PICTURE', fileData })
  const { url } = await upload(png)
  const answer = await fetch(url)
  expect(answer.headers.get('content-type')).toBe('image/png')
  expect(new Uint8Array(await answer.arrayBuffer())).toEqual(png)
  await expect(upload(Buffer.from('<svg onload="alert(1)"/>'))).rejects.toThrow('Bad request')
})

test('an error says nothing of the request', async () => {
  const an = await signUp('Hoa')
  const query = `mutation ($name: Int) { updateUser(userId: "Invalid user", profile: { name: $name }) { _id } }`
  expect(await ask(an.token, query, { name: 'Invalid user' })).toEqual({ error: 'Bad request' })
  expect(await ask(an.token, '{ Invalid user }')).toEqual({ error: 'Bad request' })
})

test('a request that is far too long is refused', async () => {
  const long = 'x'.repeat(2_000_000)
  expect(await ask(null, '{ getCurrencies { code } }', { long })).toEqual({ error: 'Bad request' })
  const many = Array.from({ length: 1000 }, (_, index) => `a${index}: getCurrencies { code }`)
  expect(await ask(null, `{ ${many.join(' ')} }`)).toEqual({ error: 'Bad request' })
})
