/*
 * Runs the app's own sign-up and profile calls in sequence, where later steps rely on the server,
 * token and store state left by earlier ones.
 */
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { persistor, store } from '@/core/store/store'
import { addNewPremiumProfile } from '@/data/accountProfile/profileOnServer'
import { getUserProfile } from '@/data/user/getUserProfile'
import { startServer } from './serverDouble'

/** Signs somebody up at a new server and selects the family's profile that the person makes. */
export async function openFamily() {
  // Comes first because it opens the empty database and mocks the Meteor client's `call`.
  startServer()
  await persistor.restored
  const person = { email: 'an@example.vn', password: 'Secret-1', profile: { name: 'An' } }
  client.setHeader('authorization', (await meteorCore.signUpWithEmail(person)).token)
  await getUserProfile()
  await addNewPremiumProfile('FAMILY', false)
  // Takes the first profile in the store; an empty list does not throw here.
  const [family] = store.getState().accountProfile.accountProfiles
  store.dispatch(setSelectedAccountProfileId(family?._id ?? ''))
}
