import { getConfigValue } from '@/core/platform/buildConfig'
import { createAppleNonce } from './appleNonce'
import { getReturnAddress } from './returnAddress'
import { SignInError } from './signInFailure'
import { openSignInPage } from './signInPage'

/** The answer of the sign-in page in the shape of the one that iOS gives. */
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
  /** "Unknown": only iOS can tell a person from a program. */
  realUserStatus: 2
  authorizedScopes: []
  state: string
}

interface SharedUser {
  email?: string
  name?: { firstName?: string; lastName?: string }
}

const SIGN_IN_PAGE = 'https://appleid.apple.com/auth/authorize'

/** The page says who the user is at the first sign-in only. */
function readUser(text: string | null): SharedUser {
  const user: unknown = text ? JSON.parse(text) : null
  return typeof user === 'object' && user !== null ? user : {}
}

/** Whether this build knows where to ask and where the answer comes to. */
export const isAppleWebSignInSupported = () =>
  Boolean(getConfigValue('SERVICE_ID') && getConfigValue('REDIRECT_URI'))

/**
 * Wherever the system has no dialog of its own. The page posts its answer to `REDIRECT_URI`, and the
 * server there passes the fields on to the app's return address.
 */
export async function signInWithAppleOnWeb(): Promise<AppleWebCredential> {
  const serviceId = getConfigValue('SERVICE_ID')
  const redirectAddress = getConfigValue('REDIRECT_URI')
  if (!serviceId || !redirectAddress) {
    throw new SignInError('NOT_CONFIGURED', 'The build has no SERVICE_ID or no REDIRECT_URI')
  }
  const { nonce, digest } = createAppleNonce()
  const answer = await openSignInPage(
    SIGN_IN_PAGE,
    {
      client_id: serviceId,
      redirect_uri: redirectAddress,
      response_type: 'code id_token',
      response_mode: 'form_post',
      scope: 'name email',
      nonce: digest,
    },
    getReturnAddress(),
  )
  const authorizationCode = answer?.get('code')
  if (!answer || !authorizationCode) {
    throw new SignInError('1001', 'The user closed the sign-in')
  }
  const { email, name } = readUser(answer.get('user'))
  return {
    nonce,
    authorizationCode,
    identityToken: answer.get('id_token'),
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
    state: answer.get('state') ?? '',
  }
}
