/*
 * Brings the shared store and client to a signed-in state through the app's own calls, so their
 * order matters.
 */
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { persistor, store } from '@/core/store/store'
import { addNewPremiumProfile } from '@/data/accountProfile/profileOnServer'
import { getUserProfile } from '@/data/user/getUserProfile'
import { startServer } from './serverDouble'

/** Starts an empty server, signs up a user, and creates and selects a family profile. */
export async function setUpFamily() {
  startServer()
  // Waits for the restore to end before the steps below change the store.
  await persistor.restored
  const user = { email: 'an@example.vn', password: 'Secret-1', profile: { name: 'An' } }
  // Set before the profile calls so that their requests carry the new user's token.
  client.setHeader('authorization', (await meteorCore.signUpWithEmail(user)).token)
  await getUserProfile()
  await addNewPremiumProfile('FAMILY', false)
  const [family] = store.getState().accountProfile.accountProfiles
  // Reads the id optionally, so a missing profile does not throw here.
  store.dispatch(setSelectedAccountProfileId(family?._id ?? ''))
}
