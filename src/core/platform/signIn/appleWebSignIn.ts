import { getConfigValue } from '@/core/platform/buildConfig'
import { createAppleNonce } from './appleNonce'
import { getRedirectUri } from './getRedirectUri'
import { SignInError } from './signInFailure'
import { openSignInPage } from './signInPage'

/** The result of the sign-in page, in the same format as on iOS. */
interface AppleWebCredential {
  nonce: string
  authorizationCode: string
  identityToken: string | null
  email: string | null
  fullName: {
    namePrefix: null
    givenName: string | null
    familyName: string | null
    nameSuffix: null
    nickname: null
    middleName: null
  }
  user: ''
  /** 2 means "unknown". Only iOS can detect whether the user is a real person. */
  realUserStatus: 2
  authorizedScopes: []
  state: string
}

interface SharedUser {
  email?: string
  name?: { firstName?: string; lastName?: string }
}

const SIGN_IN_PAGE = 'https://appleid.apple.com/auth/authorize'

/** Parses the user's data. Apple sends it only the first time a user signs in. */
function readUser(text: string | null): SharedUser {
  const user: unknown = text ? JSON.parse(text) : null
  return typeof user === 'object' && user !== null ? user : {}
}

export const isAppleWebSignInSupported = () =>
  Boolean(getConfigValue('SERVICE_ID') && getConfigValue('REDIRECT_URI'))

/**
 * Signs in with Apple on a web page, for platforms without a system dialog. The page sends its result to the
 * server at `REDIRECT_URI`, which redirects to the app.
 */
export async function signInWithAppleOnWeb(): Promise<AppleWebCredential> {
  const serviceId = getConfigValue('SERVICE_ID')
  const redirectUri = getConfigValue('REDIRECT_URI')
  if (!serviceId || !redirectUri) {
    throw new SignInError('NOT_CONFIGURED', 'The build has no SERVICE_ID or no REDIRECT_URI')
  }
  const { nonce, digest } = createAppleNonce()
  const result = await openSignInPage(
    SIGN_IN_PAGE,
    {
      client_id: serviceId,
      redirect_uri: redirectUri,
      response_type: 'code id_token',
      response_mode: 'form_post',
      scope: 'name email',
      nonce: digest,
    },
    getRedirectUri(),
  )
  const authorizationCode = result?.get('code')
  if (!result || !authorizationCode) {
    throw new SignInError('1001', 'The user closed the sign-in')
  }
  const { email, name } = readUser(result.get('user'))
  return {
    nonce,
    authorizationCode,
    identityToken: result.get('id_token'),
    email: email ?? null,
    fullName: {
      namePrefix: null,
      givenName: name?.firstName ?? null,
      familyName: name?.lastName ?? null,
      nameSuffix: null,
      nickname: null,
      middleName: null,
    },
    user: '',
    realUserStatus: 2,
    authorizedScopes: [],
    state: result.get('state') ?? '',
  }
}
