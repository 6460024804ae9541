/*
 * Signs in twice against a mocked Apple library and compares the nonces sent to it with those
 * returned: the library must get the digest, the caller the nonce itself.
 */
import { signInAsync } from 'expo-apple-authentication'
import { sha256 } from '@/core/platform/digest'
import { signInWithApple } from './appleSignIn'

jest.mock('expo-apple-authentication', () => ({
  AppleAuthenticationScope: {},
  signInAsync: jest.fn(),
}))

it('sends Apple the digest of a new nonce and returns the nonce', async () => {
  jest.mocked(signInAsync).mockResolvedValue({ identityToken: 'token' } as never)
  const credentials = [await signInWithApple(), await signInWithApple()]
  const sentNonces = jest.mocked(signInAsync).mock.calls.map(([request]) => request?.nonce)
  expect(sentNonces).toEqual(credentials.map(({ nonce }) => sha256(nonce)))
  // Two equal digests would mean that a nonce was used for both sign-ins.
  expect(new Set(sentNonces).size).toBe(2)
  expect(credentials[0]).toMatchObject({ identityToken: 'token', authorizedScopes: [] })
})
