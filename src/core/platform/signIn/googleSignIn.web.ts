/*
 * Signs in with Google in a browser through `openSignInPage`, which adds and checks the state.
 * Both tokens come directly in the redirect, and the result has the same type as that of the
 * native library.
 */
import { getConfigValue } from '@/core/platform/buildConfig'
import { randomUUID } from '@/core/platform/randomId'
import { getRedirectUri } from './getRedirectUri'
import type { GoogleCredentials } from './googleSignIn'
import { SignInError } from './signInFailure'
import { openSignInPage } from './signInPage'

const SIGN_IN_PAGE = 'https://accounts.google.com/o/oauth2/v2/auth'

export const isGoogleSignInSupported = () => getConfigValue('GOOGLE_WEBCLIENTID') !== ''

export async function signInWithGoogle(): Promise<GoogleCredentials> {
  const clientId = getConfigValue('GOOGLE_WEBCLIENTID')
  if (!clientId) throw new SignInError('NOT_CONFIGURED', 'The build has no Google client id')
  // The same address goes into the query and to the browser session, which ends on a redirect to
  // it.
  const redirectUri = getRedirectUri()
  const result = await openSignInPage(
    SIGN_IN_PAGE,
    {
      client_id: clientId,
      redirect_uri: redirectUri,
      response_type: 'token id_token',
      scope: 'openid email profile',
      nonce: randomUUID(),
    },
    redirectUri,
  )
  const socialToken = result?.get('access_token')
  // A null result, after closing or cancelling, and a redirect without an access token both end
  // here.
  if (!socialToken) throw new SignInError('12501', 'The user closed the sign-in')
  // `response_type` asks for no code, so `serverAuthCode` stays empty.
  return { idToken: result?.get('id_token') ?? '', socialToken, serverAuthCode: '' }
}

/** Does nothing, because signing in on the web creates no Google session in the app. */
export async function signOutOfGoogle(): Promise<void> {}
