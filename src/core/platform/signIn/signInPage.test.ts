import { openAuthSessionAsync } from 'expo-web-browser'
import { openSignInPage } from './signInPage'

jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn() }))

const RETURN_ADDRESS = 'taviro://authorize'

/** Lets the provider answer with the given text, in which STATE stands for the state it was sent. */
function answerWith(text: string) {
  jest.mocked(openAuthSessionAsync).mockImplementation(async (address) => {
    const state = new URL(address).searchParams.get('state') ?? ''
    return { type: 'success', url: RETURN_ADDRESS + text.replace('STATE', state) }
  })
}

const open = () =>
  openSignInPage('https://provider.test/sign-in', { scope: 'email' }, RETURN_ADDRESS)

it('reads a code behind "?" and a token behind "#"', async () => {
  answerWith('?code=a%2Fb&state=STATE')
  expect((await open())?.get('code')).toBe('a/b')
  answerWith('#access_token=abc&state=STATE&expires_in=60')
  expect((await open())?.get('access_token')).toBe('abc')
})

it.each(['?code=stolen', '?code=stolen&state=another', '?error=access_denied'])(
  'refuses the answer %s, which is none to its own question',
  async (answer) => {
    answerWith(answer)
    await expect(open()).rejects.toMatchObject({ code: 'STATE_MISMATCH' })
  },
)

it('tells a user who went back from a failure', async () => {
  answerWith('?error=access_denied&state=STATE')
  expect(await open()).toBeNull()
  answerWith('?error=invalid_scope&state=STATE')
  await expect(open()).rejects.toMatchObject({ code: 'invalid_scope' })
})
