import { signInAsync } from 'expo-apple-authentication'
import { sha256 } from '@/core/platform/digest'
import { signInWithApple } from './appleSignIn'

jest.mock('expo-apple-authentication', () => ({
  AppleAuthenticationScope: {},
  signInAsync: jest.fn(),
}))

it('hands on the secret whose digest Apple signs, another one each time', async () => {
  jest.mocked(signInAsync).mockResolvedValue({ identityToken: 'token' } as never)
  const answers = [await signInWithApple(), await signInWithApple()]
  const signed = jest.mocked(signInAsync).mock.calls.map(([request]) => request?.nonce)
  expect(signed).toEqual(answers.map(({ nonce }) => sha256(nonce)))
  expect(new Set(signed).size).toBe(2)
  expect(answers[0]).toMatchObject({ identityToken: 'token', authorizedScopes: [] })
})
