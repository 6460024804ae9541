import { act, renderHook, waitFor } from '@testing-library/react-native'
import { useRealm } from '@/core/database/RealmProvider'
import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import { addNewPremiumProfile } from '@/data/accountProfile/profileOnServer'
import { getUserProfile } from '@/data/user/getUserProfile'
import { Providers } from './Providers'
import { startServer } from './serverDouble'

/** Signs somebody up at a new server and selects the family's profile that the person makes. */
export async function openFamily() {
  startServer()
  const { result, unmount } = await renderHook(useRealm, { wrapper: Providers })
  await waitFor(() => expect(result.current).not.toBeNull())
  const person = { email: 'an@example.vn', password: 'Secret-1', profile: { name: 'An' } }
  client.setHeader('authorization', (await meteorCore.signUpWithEmail(person)).token)
  await act(async () => {
    await getUserProfile()
    await addNewPremiumProfile('FAMILY', false)
  })
  await unmount()
  const [family] = store.getState().accountProfile.accountProfiles
  store.dispatch(setSelectedAccountProfileId(family?._id ?? ''))
}
