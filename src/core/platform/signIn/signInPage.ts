import { maybeCompleteAuthSession, openAuthSessionAsync } from 'expo-web-browser'
import { randomUUID } from '@/core/platform/randomId'
import { SignInError } from './signInFailure'

/**
 * Completes a sign-in in browsers. After the user has signed in, the popup window loads the app, passes the
 * result to the original window and closes. Call this at every start, because the app may be running in such a
 * popup.
 */
export function completeSignInPopup() {
  try {
    maybeCompleteAuthSession()
  } catch {
    // The browser blocks storage, so there can be no pending sign-in.
  }
}

/** The providers' error codes for a cancelled sign-in. */
const CANCEL_CODES = ['access_denied', 'user_cancelled_authorize']

/** Opens a provider's sign-in page and returns the params of its redirect, or null if the user cancels. */
export async function openSignInPage(
  pageUrl: string,
  params: Record<string, string>,
  redirectUri: string,
): Promise<URLSearchParams | null> {
  const state = randomUUID()
  const query = new URLSearchParams({ ...params, state })
  const result = await openAuthSessionAsync(`${pageUrl}?${query}`, redirectUri)
  if (result.type !== 'success') return null
  // Providers return a token in the hash and a code in the query.
  const response = new URLSearchParams(result.url.replace(/^[^?#]*[?#]/, '').replace('#', '&'))
  // Any website can redirect to the app. Only the page that we have opened knows the state.
  if (response.get('state') !== state) {
    throw new SignInError('STATE_MISMATCH', 'The answer belongs to another sign-in')
  }
  const error = response.get('error')
  if (error && CANCEL_CODES.includes(error)) return null
  if (error) throw new SignInError(error, response.get('error_description') ?? error)
  return response
}
