import DeviceScale from '@/core/constants/deviceScale'
import type { SignInFailure } from '@/core/platform/signIn/signInFailure'
import { useSocialLogin } from '@/core/session/useSocialLogin'
import { setSocialType } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import type { SocialType } from '@/core/types/user'
import { LoggerService } from '@/core/utils/logger'
import { reportFailure } from '@/data/shared/reportFailure'
import { useAuthByDDP } from './useAuthByDDP'

/** Error codes of the sign-in providers that need no message, for example because the user has cancelled. */
const SILENT_CODES = ['EUNSPECIFIED', '1000', '1001', '-5', '12501', '16']

const hasFailed = (answer: object): answer is { error: SignInFailure } => 'error' in answer

/**
 * Requests credentials from a provider and signs in with them. If the provider returns an error, returns this error.
 */
async function signInWithProvider<Credentials extends object>(
  requestCredentials: () => Promise<Credentials | { error: SignInFailure }>,
  logIn: (credentials: Credentials) => void,
) {
  const answer = await requestCredentials()
  if (hasFailed(answer)) return answer.error
  logIn(answer)
  return undefined
}

/** Returns a function that creates the press handler for the sign-in button of a provider. */
export function useFinanceSocialAuth() {
  const device = useSocialLogin()
  const { loginWithApple, loginWithFacebook, loginWithGoogle } = useAuthByDDP()
  const askApple = DeviceScale.isiOS()
    ? device.onAppleButtonPress
    : device.onAppleAndroidButtonPress

  const signInFunctions: Record<SocialType, () => Promise<SignInFailure | undefined>> = {
    apple: () => signInWithProvider(askApple, loginWithApple),
    facebook: () => signInWithProvider(device.onFacebookButtonPress, loginWithFacebook),
    google: () => signInWithProvider(device.onGoogleButtonPress, loginWithGoogle),
  }

  return ({ type }: { type: SocialType }) =>
    async () => {
      const failure = await signInFunctions[type]()
      store.dispatch(setSocialType(type))
      if (!failure) return
      const text = JSON.stringify(failure, null, 2)
      if (SILENT_CODES.includes(failure.code)) LoggerService({ funcName: 'handleSocialAuth', text })
      else reportFailure('handleSocialAuth', text)
    }
}
