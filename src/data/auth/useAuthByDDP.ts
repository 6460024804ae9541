import { Platform } from 'react-native'
import DeviceScale from '@/core/constants/deviceScale'
import { trialUserId } from '@/core/constants/guest'
import { useRealm } from '@/core/database/RealmProvider'
import type { FacebookCredentials } from '@/core/platform/signIn/facebookSignIn'
import type { GoogleCredentials } from '@/core/platform/signIn/googleSignIn'
import { meteorCore } from '@/core/server/meteorCore'
import { ServerError } from '@/core/server/ServerError'
import { SessionEndedError } from '@/core/server/SessionEndedError'
import type { Login } from '@/core/server/savedLogins'
import { getDeviceToken } from '@/core/store/selectors/app'
import { getAccessToken, getUserInfo } from '@/core/store/selectors/user'
import { setSyncTrailUser } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { LoggerService } from '@/core/utils/logger'
import { useSaveDeviceTokenAPI } from '@/data/notification/useSaveDeviceTokenAPI'
import { reportFailure } from '@/data/shared/reportFailure'
import { runWithLoadingOverlay } from '@/data/shared/runWithLoadingOverlay'
import { getCurrentScreenKey } from '@/data/shared/useCommonFunction'
import type { UserRecord } from '@/data/user/getUserProfile'
import {
  resendVerificationEmail,
  resetPassword,
  sendResetPasswordToEmail,
  verifyEmail,
} from './mailLinks'
import { signInAsGuest } from './signInAsGuest'
import {
  loadAccount,
  restoreTokenHeader,
  setSignedInAccount,
  setTokenHeader,
  signInToAccount,
} from './signInToAccount'
import { signUpWithEmailPassword } from './signUpWithEmailPassword'

interface AppleAnswer {
  appleAuthRequestResponse: { authorizationCode: string | null }
}

/** Stores the account to which the guest's records will be moved. */
const configSyncTrialUser = ({ id, token }: Login) =>
  store.dispatch(setSyncTrailUser({ userIdSync: id, accessTokenSync: token }))

/**
 * Logs in and makes the account the signed-in user. Logs out again if the account cannot be loaded, or if the user has
 * left the screen in the meantime.
 */
async function signIn(
  logIn: () => Promise<Login>,
  completeSignIn: (login: Login, account: UserRecord) => Promise<void>,
) {
  const screen = getCurrentScreenKey()
  const isScreenStillOpen = () => getCurrentScreenKey() === screen
  const login = await logIn()
  try {
    const account = isScreenStillOpen() && (await loadAccount(login.token))
    if (!account || !isScreenStillOpen()) throw new SessionEndedError()
    await completeSignIn(login, account)
  } catch (error) {
    if (meteorCore.getAuthToken() === login.token) {
      meteorCore.logout()
      restoreTokenHeader()
    }
    throw isScreenStillOpen() ? error : new SessionEndedError()
  }
}

/**
 * Returns functions for signing up and signing in, which also open the next screen. If a request fails, they show an
 * error message and do not reject.
 */
export function useAuthByDDP() {
  const realm = useRealm()
  const { mutate: saveDeviceToken } = useSaveDeviceTokenAPI()

  async function completeSignIn({ token }: Pick<Login, 'token'>, account: UserRecord) {
    const isComplete = await signInToAccount(realm, token, account)
    const deviceToken = getDeviceToken(store.getState())
    if (isComplete && deviceToken) saveDeviceToken({ token: deviceToken, platform: Platform.OS })
  }

  /** Signs in to a new account after its email address was verified. Returns whether the sign-in succeeded. */
  const enterVerifiedAccount = () =>
    runWithLoadingOverlay(async () => {
      try {
        const token = getAccessToken(store.getState()) ?? ''
        await completeSignIn({ token }, await loadAccount(token))
        return true
      } catch (error) {
        reportFailure('useAuthByDDP.enterVerifiedAccount', error)
        return false
      }
    })

  /**
   * Makes the account the signed-in user after a guest has signed in with a provider. The next screen moves the guest's
   * records to the account.
   */
  async function completeGuestSignIn(login: Login, account: UserRecord) {
    configSyncTrialUser(login)
    setSignedInAccount(realm, login.token, account)
  }

  const loginWithEmailPassword = ({ email, password }: { email: string; password: string }) =>
    runWithLoadingOverlay(async () => {
      try {
        await signIn(() => meteorCore.loginWithPassword(email, password), completeSignIn)
        return { error: false }
      } catch (error) {
        const funcName = 'useAuthByDDP.loginWithEmailPassword'
        // The server did not check the password, so do not report it as wrong.
        if (!(error instanceof ServerError)) {
          reportFailure(funcName, error)
          return { error: false }
        }
        LoggerService({ funcName, text: error })
        return { error: true }
      }
    })

  const loginWithProvider = (funcName: string, logIn: () => Promise<Login>) =>
    runWithLoadingOverlay(async () => {
      const isGuest = getUserInfo(store.getState())?._id === trialUserId
      try {
        await signIn(logIn, isGuest ? completeGuestSignIn : completeSignIn)
      } catch (error) {
        reportFailure(`useAuthByDDP.${funcName}`, error)
      }
    })

  const loginWithApple = ({ appleAuthRequestResponse: answer }: AppleAnswer) =>
    loginWithProvider('loginWithApple', () =>
      meteorCore.loginWithApple({
        methodName: DeviceScale.isiOS() ? 'native-apple' : 'web-apple',
        code: answer.authorizationCode,
        ...answer,
      }),
    )

  const loginWithFacebook = ({ socialToken, expirationTime }: FacebookCredentials) =>
    loginWithProvider('loginWithFacebook', () =>
      meteorCore.loginWithFacebook({
        facebookSignIn: true,
        accessToken: socialToken,
        expirationTime,
      }),
    )

  const loginWithGoogle = ({ idToken, socialToken }: GoogleCredentials) =>
    loginWithProvider('loginWithGoogle', () =>
      meteorCore.loginWithGoogle({ googleSignIn: true, idToken, accessToken: socialToken }),
    )

  return {
    loginWithApple,
    loginWithFacebook,
    loginWithGoogle,
    loginWithEmailPassword,
    signUpWithEmailPassword,
    enterVerifiedAccount,
    loginWithoutAccount: () => signInAsGuest(realm),
    setTokenHeader,
    configSyncTrialUser,
    sendResetPasswordToEmail,
    resetPassword,
    verifyEmail,
    resendVerificationEmail,
  }
}
