import { Platform } from 'react-native'
import { getConfigValue } from '@/core/platform/buildConfig'
import { SignInError } from './signInFailure'

export interface GoogleCredentials {
  idToken: string
  /** The access token. */
  socialToken: string
  serverAuthCode: string
}

const webClientId = getConfigValue(
  Platform.OS === 'ios' ? 'GOOGLE_WEBCLIENTID_IOS' : 'GOOGLE_WEBCLIENTID',
)

/** Whether this build knows the app's id there. */
export const isGoogleSignInSupported = () => webClientId !== ''

/** Loaded when it is used: the module fails while loading in an app that was built without it. */
function getLibrary(): typeof import('@react-native-google-signin/google-signin') {
  if (!webClientId) throw new SignInError('NOT_CONFIGURED', 'The build has no Google client id')
  const library = require('@react-native-google-signin/google-signin')
  library.GoogleSignin.configure({ webClientId })
  return library
}

export async function signInWithGoogle(): Promise<GoogleCredentials> {
  const { GoogleSignin, statusCodes } = getLibrary()
  await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true })
  const answer = await GoogleSignin.signIn()
  if (answer.type === 'cancelled') {
    throw new SignInError(statusCodes.SIGN_IN_CANCELLED, 'The user closed the sign-in')
  }
  const { idToken, accessToken } = await GoogleSignin.getTokens()
  return {
    idToken: idToken ?? '',
    socialToken: accessToken,
    serverAuthCode: answer.data.serverAuthCode ?? '',
  }
}

/** Takes back what the user allowed, and forgets who signed in. */
export async function signOutOfGoogle(): Promise<void> {
  if (!webClientId) return
  const { GoogleSignin } = getLibrary()
  try {
    await GoogleSignin.revokeAccess()
  } finally {
    await GoogleSignin.signOut()
  }
}
