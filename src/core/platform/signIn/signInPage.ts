import { maybeCompleteAuthSession, openAuthSessionAsync } from 'expo-web-browser'
import { randomUUID } from '@/core/platform/randomId'
import { SignInError } from './signInFailure'

/**
 * In a browser the provider's answer opens the app anew in the sign-in's own window, which hands it to
 * the one that asked and is closed by that. Call it at every start: nothing else tells such a window.
 */
export function handBackSignIn() {
  try {
    maybeCompleteAuthSession()
  } catch {
    // Where a browser keeps no data for the page, no window can have left a sign-in to be handed back.
  }
}

/** What the providers answer when the user does not want to after all. */
const REFUSALS = ['access_denied', 'user_cancelled_authorize']

/**
 * Shows a provider's sign-in page and gives the parameters it comes back with, null when the user
 * went back.
 */
export async function openSignInPage(
  address: string,
  request: Record<string, string>,
  returnAddress: string,
): Promise<URLSearchParams | null> {
  const state = randomUUID()
  const query = new URLSearchParams({ ...request, state })
  const result = await openAuthSessionAsync(`${address}?${query}`, returnAddress)
  if (result.type !== 'success') return null
  // Providers put a token behind the "#", which no server sees, and a code behind the "?".
  const answer = new URLSearchParams(result.url.replace(/^[^?#]*[?#]/, '').replace('#', '&'))
  // Anybody can send the app such an answer; only the page we opened knows the state.
  if (answer.get('state') !== state) {
    throw new SignInError('STATE_MISMATCH', 'The answer belongs to another sign-in')
  }
  const error = answer.get('error')
  if (error && REFUSALS.includes(error)) return null
  if (error) throw new SignInError(error, answer.get('error_description') ?? error)
  return answer
}
