import { useEffect } from 'react'
import { signInWithApple, subscribeToAppleRevocation } from '@/core/platform/signIn/appleSignIn'
import { signInWithAppleOnWeb } from '@/core/platform/signIn/appleWebSignIn'
import { signInWithFacebook } from '@/core/platform/signIn/facebookSignIn'
import { signInWithGoogle, signOutOfGoogle } from '@/core/platform/signIn/googleSignIn'
import { type SignInFailure, toSignInFailure } from '@/core/platform/signIn/signInFailure'
import type { SocialType } from '@/core/types/user'
import { LoggerService } from '@/core/utils/logger'

type SignInResult<Credentials> = Credentials | { error: SignInFailure }

/**
 * Runs a provider's sign-in. Returns an error instead of throwing it, because each caller decides what to
 * show.
 */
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

/**
 * Signs out of the provider. Logs an error instead of throwing it, so that signing out of the app continues.
 */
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

/**
 * Returns functions that sign in with Google, Apple or Facebook. Their results contain the credentials for
 * signing in to the server.
 */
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
