/*
 * Deletes the account on the server and remembers which session asked for it, in a module variable
 * that lasts until the app restarts.
 */
import { meteorCore } from '@/core/server/meteorCore'
import { getSessionToken } from '@/core/store/getSessionToken'
import { reportFailure } from '@/data/shared/reportFailure'

let wipedSession: string | null = null

/** Whether the account of this session was deleted on this device. */
export const isSessionOfWipedAccount = (sessionToken: string | null) =>
  sessionToken !== null && sessionToken === wipedSession

export async function wipeAccount() {
  // Set before the request, so that `isSessionOfWipedAccount` already returns true while the
  // server is working.
  wipedSession = getSessionToken()
  try {
    await meteorCore.call('wipeAccount', wipedSession)
    return { accountWiped: true }
  } catch (error) {
    wipedSession = null
    reportFailure('useUserByDDP.wipeAccount', error)
    return { accountWiped: false }
  }
}
