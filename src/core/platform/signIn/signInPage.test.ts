/*
 * Checks how `openSignInPage` interprets a provider's redirect, with the browser session mocked.
 * `mockRedirect` sets the redirect for the calls of `openPage` that follow.
 */
import { openAuthSessionAsync } from 'expo-web-browser'
import { openSignInPage } from './signInPage'

jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn() }))

const RETURN_ADDRESS = 'taviro://authorize'

/** Mocks the provider's redirect. "STATE" in the text is replaced by the state that the app has sent. */
function mockRedirect(text: string) {
  jest.mocked(openAuthSessionAsync).mockImplementation(async (url) => {
    // Each call creates a new random state, so the mock has to read it from the opened URL; a
    // fixed one would be rejected.
    const state = new URL(url).searchParams.get('state') ?? ''
    return { type: 'success', url: RETURN_ADDRESS + text.replace('STATE', state) }
  })
}

const openPage = () =>
  openSignInPage('https://provider.test/sign-in', { scope: 'email' }, RETURN_ADDRESS)

it('reads params from the query and from the hash', async () => {
  mockRedirect('?code=a%2Fb&state=STATE')
  expect((await openPage())?.get('code')).toBe('a/b')
  mockRedirect('#access_token=abc&state=STATE&expires_in=60')
  expect((await openPage())?.get('access_token')).toBe('abc')
})

// The last redirect has a cancel code but must still reject, because the state is compared before
// the error is read.
it.each(['?code=stolen', '?code=stolen&state=another', '?error=access_denied'])(
  'rejects the redirect %s, which does not have the right state',
  async (redirect) => {
    mockRedirect(redirect)
    await expect(openPage()).rejects.toMatchObject({ code: 'STATE_MISMATCH' })
  },
)

it('returns null when the user cancels, and rejects on other errors', async () => {
  mockRedirect('?error=access_denied&state=STATE')
  expect(await openPage()).toBeNull()
  // This code is not among the cancel codes, so it becomes the code of the thrown error instead of
  // null.
  mockRedirect('?error=invalid_scope&state=STATE')
  await expect(openPage()).rejects.toMatchObject({ code: 'invalid_scope' })
})
