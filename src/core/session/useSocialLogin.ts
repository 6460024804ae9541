import { useEffect } from 'react'
import { signInWithApple, subscribeToAppleRevocation } from '@/core/platform/signIn/appleSignIn'
import { signInWithAppleOnWeb } from '@/core/platform/signIn/appleWebSignIn'
import { signInWithFacebook } from '@/core/platform/signIn/facebookSignIn'
import { signInWithGoogle, signOutOfGoogle } from '@/core/platform/signIn/googleSignIn'
import { type SignInFailure, toSignInFailure } from '@/core/platform/signIn/signInFailure'
import type { SocialType } from '@/core/types/user'
import { LoggerService } from '@/core/utils/logger'

type SignInResult<Credentials> = Credentials | { error: SignInFailure }

/** Returns a failure instead of throwing it, because the callers decide what to show. */
async function attempt<Credentials>(
  signIn: () => Promise<Credentials>,
): Promise<SignInResult<Credentials>> {
  try {
    return await signIn()
  } catch (error) {
    return { error: toSignInFailure(error) }
  }
}

const onFacebookButtonPress = () => attempt(signInWithFacebook)

const onGoogleButtonPress = () => attempt(signInWithGoogle)

async function onAppleButtonPress() {
  const result = await attempt(async () => ({ appleAuthRequestResponse: await signInWithApple() }))
  if ('error' in result) {
    LoggerService({ funcName: 'onAppleButtonPress', text: result.error.message })
  }
  return result
}

const onAppleAndroidButtonPress = () =>
  attempt(async () => ({ appleAuthRequestResponse: await signInWithAppleOnWeb() }))

/** Signs out of the provider. Errors are only logged, so that they do not stop the sign-out from the app. */
export async function onSocialLogout(type: SocialType) {
  if (type !== 'google') return
  try {
    await signOutOfGoogle()
  } catch (error) {
    LoggerService({ funcName: 'onSocialLogout', text: error })
  }
}

function logRevocation() {
  LoggerService({
    funcName: 'appleAuth.onCredentialRevoked',
    text: 'User Credentials have been Revoked',
    type: 'warn',
  })
}

/** Gets credentials from a sign-in provider. Pass them to the server to sign in. */
export function useSocialLogin() {
  useEffect(() => subscribeToAppleRevocation(logRevocation), [])

  return {
    onFacebookButtonPress,
    onGoogleButtonPress,
    onAppleButtonPress,
    onAppleAndroidButtonPress,
    onSocialLogout,
  }
}
