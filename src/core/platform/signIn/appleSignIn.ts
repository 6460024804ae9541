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
  /** The system's dialog does not say; what was shared stands in `email` and `fullName`. */
  authorizedScopes: []
}

/** The system's own numbers, by which the rest of the app knows a sign-in that was broken off. */
const SYSTEM_CODES: Record<string, string> = {
  ERR_REQUEST_UNKNOWN: '1000',
  ERR_REQUEST_CANCELED: '1001',
}

/** Whether this build may use the system's dialog: Apple grants that to paid accounts only. */
export const isAppleSignInSupported = () => getConfigValue('APPLE_SIGN_IN') !== ''

/** iOS: the system's own dialog. */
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

/** Reports that the user took the app's access back in the settings. Call the answer to stop. */
export function listenAppleRevocation(listener: () => void): () => void {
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
