import { getConfigValue } from '@/core/platform/buildConfig'
import { getReturnAddress } from './returnAddress'
import { SignInError } from './signInFailure'
import { openSignInPage } from './signInPage'

export interface FacebookCredentials {
  /** The access token. */
  socialToken: string
  /** When it expires, in milliseconds since 1970. */
  expirationTime: number
}

const SIGN_IN_PAGE = 'https://www.facebook.com/dialog/oauth'

/** Whether this build knows the app's id there. */
export const isFacebookSignInSupported = () => getConfigValue('FACEBOOK_APP_ID') !== ''

/**
 * Signs in on the provider's page. The app keeps no session of its own there, so a sign-out has
 * nothing to end.
 */
export async function signInWithFacebook(): Promise<FacebookCredentials> {
  const appId = getConfigValue('FACEBOOK_APP_ID')
  if (!appId) throw new SignInError('NOT_CONFIGURED', 'The build has no FACEBOOK_APP_ID')
  const returnAddress = getReturnAddress(`fb${appId}`)
  const answer = await openSignInPage(
    SIGN_IN_PAGE,
    {
      client_id: appId,
      redirect_uri: returnAddress,
      response_type: 'token',
      scope: 'public_profile,email',
    },
    returnAddress,
  )
  const socialToken = answer?.get('access_token')
  if (!socialToken) {
    throw new SignInError('EUNSPECIFIED', 'Facebook: User is canceled the login process')
  }
  const secondsLeft = Number(answer?.get('expires_in') ?? 0)
  return { socialToken, expirationTime: Date.now() + secondsLeft * 1000 }
}
