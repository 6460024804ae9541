import { Platform } from 'react-native'
import DeviceScale from '@/core/constants/deviceScale'
import { trialUserId } from '@/core/constants/guest'
import { useRealm } from '@/core/database/RealmProvider'
import type { FacebookCredentials } from '@/core/platform/signIn/facebookSignIn'
import type { GoogleCredentials } from '@/core/platform/signIn/googleSignIn'
import { meteorCore } from '@/core/server/meteorCore'
import { ServerError } from '@/core/server/ServerError'
import { SessionOverError } from '@/core/server/SessionOverError'
import type { Login } from '@/core/server/savedLogins'
import { getDeviceToken } from '@/core/store/selectors/app'
import { getAccessToken, getUserInfo } from '@/core/store/selectors/user'
import { setSyncTrailUser } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { LoggerService } from '@/core/utils/logger'
import { useSaveDeviceTokenAPI } from '@/data/notification/useSaveDeviceTokenAPI'
import { reportFailure } from '@/data/shared/reportFailure'
import { underLoadingOverlay } from '@/data/shared/underLoadingOverlay'
import { presentScreen } from '@/data/shared/useCommonFunction'
import type { UserRecord } from '@/data/user/getUserProfile'
import {
  enterAccount,
  loadAccount,
  restoreTokenHeader,
  setTokenHeader,
  showAccount,
} from './enterAccount'
import {
  resendVerificationEmail,
  resetPassword,
  sendResetPasswordToEmail,
  verifyEmail,
} from './mailLinks'
import { signUpWithEmailPassword } from './signUpWithEmailPassword'
import { startAsGuest } from './startAsGuest'

interface AppleAnswer {
  appleAuthRequestResponse: { authorizationCode: string | null }
}

/** Names the account that is to take over the guest's records. */
const configSyncTrialUser = ({ id, token }: Login) =>
  store.dispatch(setSyncTrailUser({ userIdSync: id, accessTokenSync: token }))

/**
 * Lets in who logs in. An account that cannot come in is logged out again, and so is one whose person got
 * tired of waiting and has gone on elsewhere, as a guest, say: the device is whose it was before.
 */
async function letIn(
  logIn: () => Promise<Login>,
  enter: (login: Login, account: UserRecord) => Promise<void>,
) {
  const screen = presentScreen()
  const isAwaited = () => presentScreen() === screen
  const login = await logIn()
  try {
    const account = isAwaited() && (await loadAccount(login.token))
    if (!account || !isAwaited()) throw new SessionOverError()
    await enter(login, account)
  } catch (error) {
    if (meteorCore.getAuthToken() === login.token) {
      meteorCore.logout()
      restoreTokenHeader()
    }
    throw isAwaited() ? error : new SessionOverError()
  }
}

/** The operations that let a person in. None of them throws, and no caller has to open a screen. */
export function useAuthByDDP() {
  const realm = useRealm()
  const { mutate: saveDeviceToken } = useSaveDeviceTokenAPI()

  async function enter({ token }: Pick<Login, 'token'>, account: UserRecord) {
    const isIn = await enterAccount(realm, token, account)
    const deviceToken = getDeviceToken(store.getState())
    if (isIn && deviceToken) saveDeviceToken({ token: deviceToken, platform: Platform.OS })
  }

  /**
   * Lets in who signed up or in on this device and has verified the address since; answers whether that
   * has worked.
   */
  const enterVerifiedAccount = () =>
    underLoadingOverlay(async () => {
      try {
        const token = getAccessToken(store.getState()) ?? ''
        await enter({ token }, await loadAccount(token))
        return true
      } catch (error) {
        reportFailure('useAuthByDDP.enterVerifiedAccount', error)
        return false
      }
    })

  /** A guest who signs in is led to the screen that hands the guest's records over. */
  async function enterFromGuest(login: Login, account: UserRecord) {
    configSyncTrialUser(login)
    showAccount(realm, login.token, account)
  }

  const loginWithEmailPassword = ({ email, password }: { email: string; password: string }) =>
    underLoadingOverlay(async () => {
      try {
        await letIn(() => meteorCore.loginWithPassword(email, password), enter)
        return { error: false }
      } catch (error) {
        const funcName = 'useAuthByDDP.loginWithEmailPassword'
        // Nobody has looked at the password: who is told that it is wrong would set a new one.
        if (!(error instanceof ServerError)) {
          reportFailure(funcName, error)
          return { error: false }
        }
        LoggerService({ funcName, text: error })
        return { error: true }
      }
    })

  const loginWithProvider = (funcName: string, logIn: () => Promise<Login>) =>
    underLoadingOverlay(async () => {
      const isGuest = getUserInfo(store.getState())?._id === trialUserId
      try {
        await letIn(logIn, isGuest ? enterFromGuest : enter)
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
    loginWithoutAccount: () => startAsGuest(realm),
    setTokenHeader,
    configSyncTrialUser,
    sendResetPasswordToEmail,
    resetPassword,
    verifyEmail,
    resendVerificationEmail,
  }
}
