import type { Language } from '@/core/constants/languages'
import type { Database } from '@/core/database/Database'
import { meteorCore } from '@/core/server/meteorCore'
import { setSyncTrailUser } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { findGuestReminder, sendGuestReminder } from '@/data/notification/guestReminder'
import { loadAccount, restoreTokenHeader, showAccount } from './enterAccount'

/**
 * A guest who signed up and went on as a guest is still logged in to the new account on the server
 * connection. Once its address is verified, the account becomes the signed-in user, with the guest's
 * language, and is named as the one that takes over the guest's records. When it cannot, or the guest
 * has not waited for it, the guest stays the user.
 */
export async function enterGuestsAccount(
  realm: Database,
  isAwaited: () => boolean,
  language?: Language | null,
) {
  const token = meteorCore.getAuthToken()
  if (!token) throw new Error('No account is logged in')
  try {
    const account = await loadAccount(token, language)
    if (!account.language || !account.emails?.[0]?.verified) {
      throw new Error('The account cannot take over records yet')
    }
    if (!isAwaited()) throw new Error('The guest has gone back')
    store.dispatch(setSyncTrailUser({ userIdSync: account._id, accessTokenSync: token }))
    showAccount(realm, token, account)
    sendGuestReminder(findGuestReminder(realm))
  } catch (error) {
    restoreTokenHeader()
    throw error
  }
}
