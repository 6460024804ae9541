/*
 * Puts a guest user and one personal profile into the app's shared store, and holds back the
 * children until that is done. The effect starts the sign-in on mount, and its completion sets the
 * flag that lets the children render.
 */
import { QueryClientProvider } from '@tanstack/react-query'
import { type ReactNode, useEffect, useState } from 'react'
import { Provider } from 'react-redux'
import { trialUserId } from '@/core/constants/guest'
import { RealmProvider } from '@/core/database/RealmProvider'
import { queryClient } from '@/core/server/queryClient'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { updateUserInfo } from '@/core/store/slices/user'
import { persistor, store } from '@/core/store/store'
import { createSampleProfile } from '@/test/samples'

async function signInAsGuest() {
  // Comes before the dispatches, so that state restored from storage cannot replace the guest
  // afterwards.
  await persistor.restored
  store.dispatch(updateUserInfo({ _id: trialUserId, profile: { name: 'An' } }))
  store.dispatch(
    setAccountProfiles([
      createSampleProfile('home', { profileType: 'PERSONAL', members: [{ userId: trialUserId }] }),
    ]),
  )
  // Has to be the id of the profile stored just above.
  store.dispatch(setSelectedAccountProfileId('home'))
}

/**
 * Signs in a guest, with the app's own store and database. Components that record data need this to work without a
 * server. `SampleStoreProvider` is enough for all others.
 */
export function GuestSession({ children }: { children: ReactNode }) {
  const [isSignedIn, setIsSignedIn] = useState(false)

  useEffect(() => {
    // Runs once per mount, so mounting again replaces the profile list with this single profile.
    signInAsGuest().then(() => setIsSignedIn(true))
  }, [])

  return (
    <QueryClientProvider client={queryClient}>
      <RealmProvider fallback={null}>
        <Provider store={store}>{isSignedIn && children}</Provider>
      </RealmProvider>
    </QueryClientProvider>
  )
}
