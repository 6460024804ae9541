import { useEffect } from 'react'
import { listenAppleRevocation, signInWithApple } from '@/core/platform/signIn/appleSignIn'
import { signInWithAppleOnWeb } from '@/core/platform/signIn/appleWebSignIn'
import { signInWithFacebook } from '@/core/platform/signIn/facebookSignIn'
import { signInWithGoogle, signOutOfGoogle } from '@/core/platform/signIn/googleSignIn'
import { type SignInFailure, toSignInFailure } from '@/core/platform/signIn/signInFailure'
import type { SocialType } from '@/core/types/user'
import { LoggerService } from '@/core/utils/logger'

type Answer<Credentials> = Credentials | { error: SignInFailure }

/** The callers decide what a failure means to the user, so it is an answer like any other. */
async function attempt<Credentials>(
  signIn: () => Promise<Credentials>,
): Promise<Answer<Credentials>> {
  try {
    return await signIn()
  } catch (error) {
    return { error: toSignInFailure(error) }
  }
}

const onFacebookButtonPress = () => attempt(signInWithFacebook)

const onGoogleButtonPress = () => attempt(signInWithGoogle)

async function onAppleButtonPress() {
  const answer = await attempt(async () => ({ appleAuthRequestResponse: await signInWithApple() }))
  if ('error' in answer) {
    LoggerService({ funcName: 'onAppleButtonPress', text: answer.error.message })
  }
  return answer
}

const onAppleAndroidButtonPress = () =>
  attempt(async () => ({ appleAuthRequestResponse: await signInWithAppleOnWeb() }))

/** Ends the provider's session on the device. A failure never stops the app's own sign-out. */
export async function onSocialLogout(type: SocialType) {
  if (type !== 'google') return
  try {
    await signOutOfGoogle()
  } catch (error) {
    LoggerService({ funcName: 'onSocialLogout', text: error })
  }
}

function warnOfRevocation() {
  LoggerService({
    funcName: 'appleAuth.onCredentialRevoked',
    text: 'User Credentials have been Revoked',
    type: 'warn',
  })
}

/** The device's side of signing in with a provider; what it gives goes to our server's login. */
export function useSocialLogin() {
  useEffect(() => listenAppleRevocation(warnOfRevocation), [])

  return {
    onFacebookButtonPress,
    onGoogleButtonPress,
    onAppleButtonPress,
    onAppleAndroidButtonPress,
    onSocialLogout,
  }
}
