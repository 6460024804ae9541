import type { Language } from '@/core/constants/languages'
import type { Database } from '@/core/database/Database'
import { meteorCore } from '@/core/server/meteorCore'
import { setSyncTrailUser } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import {
  getGuestNotificationSettings,
  sendGuestNotificationSettings,
} from '@/data/notification/guestNotificationSettings'
import { loadAccount, restoreTokenHeader, setSignedInAccount } from './signInToAccount'

/**
 * Signs a guest in to the new account for which the guest has signed up. Stores this account as the new owner of the
 * guest's records. Rejects and keeps the guest signed in if the email address is not verified yet, or if the guest has
 * left the screen.
 */
export async function switchGuestToAccount(
  realm: Database,
  isGuestStillWaiting: () => boolean,
  guestLanguage?: Language | null,
) {
  const token = meteorCore.getAuthToken()
  if (!token) throw new Error('No account is logged in')
  try {
    const account = await loadAccount(token, guestLanguage)
    if (!account.language || !account.emails?.[0]?.verified) {
      throw new Error('The account cannot take over records yet')
    }
    if (!isGuestStillWaiting()) throw new Error('The guest has gone back')
    store.dispatch(setSyncTrailUser({ userIdSync: account._id, accessTokenSync: token }))
    setSignedInAccount(realm, token, account)
    sendGuestNotificationSettings(getGuestNotificationSettings(realm))
  } catch (error) {
    restoreTokenHeader()
    throw error
  }
}
