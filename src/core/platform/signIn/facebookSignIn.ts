import { getConfigValue } from '@/core/platform/buildConfig'
import { getRedirectUri } from './getRedirectUri'
import { SignInError } from './signInFailure'
import { openSignInPage } from './signInPage'

export interface FacebookCredentials {
  /** The access token. */
  socialToken: string
  /** When the token expires, as a timestamp in milliseconds. */
  expirationTime: number
}

const SIGN_IN_PAGE = 'https://www.facebook.com/dialog/oauth'

export const isFacebookSignInSupported = () => getConfigValue('FACEBOOK_APP_ID') !== ''

/**
 * Signs in on Facebook's web page. The app keeps no Facebook session, so there is no function for signing out.
 */
export async function signInWithFacebook(): Promise<FacebookCredentials> {
  const appId = getConfigValue('FACEBOOK_APP_ID')
  if (!appId) throw new SignInError('NOT_CONFIGURED', 'The build has no FACEBOOK_APP_ID')
  const redirectUri = getRedirectUri(`fb${appId}`)
  const result = await openSignInPage(
    SIGN_IN_PAGE,
    {
      client_id: appId,
      redirect_uri: redirectUri,
      response_type: 'token',
      scope: 'public_profile,email',
    },
    redirectUri,
  )
  const socialToken = result?.get('access_token')
  if (!socialToken) {
    throw new SignInError('EUNSPECIFIED', 'Facebook: User is canceled the login process')
  }
  const secondsLeft = Number(result?.get('expires_in') ?? 0)
  return { socialToken, expirationTime: Date.now() + secondsLeft * 1000 }
}
