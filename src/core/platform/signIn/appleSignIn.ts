import {
  type AppleAuthenticationCredential,
  AppleAuthenticationScope,
  addRevokeListener,
  isAvailableAsync,
  signInAsync,
} from 'expo-apple-authentication'
import { getConfigValue } from '@/core/platform/buildConfig'
import { createAppleNonce } from './appleNonce'
import { SignInError, toSignInFailure } from './signInFailure'

interface AppleCredential extends AppleAuthenticationCredential {
  nonce: string
  /** Always empty, because iOS does not report the scopes. Check `email` and `fullName` instead. */
  authorizedScopes: []
}

/** Maps the library's error codes to those of iOS. The app recognises a cancelled sign-in by the iOS code. */
const SYSTEM_CODES: Record<string, string> = {
  ERR_REQUEST_UNKNOWN: '1000',
  ERR_REQUEST_CANCELED: '1001',
}

/** Whether this build supports signing in with Apple, which requires a paid developer account. */
export const isAppleSignInSupported = () => getConfigValue('APPLE_SIGN_IN') !== ''

/** Signs in with the system dialog of iOS. */
export async function signInWithApple(): Promise<AppleCredential> {
  const { nonce, digest } = createAppleNonce()
  try {
    const credential = await signInAsync({
      requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
      nonce: digest,
    })
    return { ...credential, nonce, authorizedScopes: [] }
  } catch (error) {
    const { code, message } = toSignInFailure(error)
    throw new SignInError(SYSTEM_CODES[code] ?? code, message)
  }
}

/**
 * Calls the listener when the user revokes the app's access in the settings. Returns a function that removes
 * the listener.
 */
export function subscribeToAppleRevocation(listener: () => void): () => void {
  let stop = () => {}
  let isStopped = false
  isAvailableAsync().then((isAvailable) => {
    if (!isAvailable || isStopped) return
    const subscription = addRevokeListener(listener)
    stop = () => subscription.remove()
  })
  return () => {
    isStopped = true
    stop()
  }
}
