import type { Language } from '@/core/constants/languages'
import type { Database } from '@/core/database/Database'
import { meteorCore } from '@/core/server/meteorCore'
import { setSyncTrailUser } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { getUserProfile } from '@/data/user/getUserProfile'
import { setTokenHeader, showAccount } from './enterAccount'

/**
 * A guest who signed up and went on as a guest is still logged in to the new account on the server
 * connection. Once its address is verified, the account becomes the signed-in user, with the guest's
 * language, and is named as the one that takes over the guest's records.
 */
export async function enterGuestsAccount(realm: Database, language?: Language | null) {
  const token = meteorCore.getAuthToken()
  if (!token) return
  setTokenHeader(token)
  const { userProfile } = await getUserProfile(realm, { storeUser: false, language })
  if (!userProfile?.language || !userProfile.emails?.[0]?.verified) return
  store.dispatch(setSyncTrailUser({ userIdSync: userProfile._id, accessTokenSync: token }))
  showAccount(realm, token, userProfile)
}
