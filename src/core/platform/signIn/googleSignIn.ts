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

export const isGoogleSignInSupported = () => webClientId !== ''

/** Loads the library on demand, because importing it throws in builds without its native module. */
function getLibrary(): typeof import('@react-native-google-signin/google-signin') {
  if (!webClientId) throw new SignInError('NOT_CONFIGURED', 'The build has no Google client id')
  const library = require('@react-native-google-signin/google-signin')
  library.GoogleSignin.configure({ webClientId })
  return library
}

export async function signInWithGoogle(): Promise<GoogleCredentials> {
  const { GoogleSignin, statusCodes } = getLibrary()
  await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true })
  const result = await GoogleSignin.signIn()
  if (result.type === 'cancelled') {
    throw new SignInError(statusCodes.SIGN_IN_CANCELLED, 'The user closed the sign-in')
  }
  const { idToken, accessToken } = await GoogleSignin.getTokens()
  return {
    idToken: idToken ?? '',
    socialToken: accessToken,
    serverAuthCode: result.data.serverAuthCode ?? '',
  }
}

/** Revokes the app's access and signs out, so that the user can select another account next time. */
export async function signOutOfGoogle(): Promise<void> {
  if (!webClientId) return
  const { GoogleSignin } = getLibrary()
  try {
    await GoogleSignin.revokeAccess()
  } finally {
    await GoogleSignin.signOut()
  }
}
