/*
 * Holds back its children until start-up, the guest session and the local profiles have been dealt
 * with, in that order.
 */
import { type PropsWithChildren, useEffect, useState } from 'react'
import { useRealm } from '@/core/database/RealmProvider'
import { syncLocalProfiles } from '@/data/accountProfile/profileList'
import { resumeGuestSession } from '@/data/auth/signInAsGuest'
import { DelayedLoadingIndicator } from './DelayedLoadingIndicator'
import { appReady } from './startUp'
import { isReloadedByOtherTab } from './useBrowserTabSync'
import { loadSignedInApp } from './useSignedInApp'

/** Shows the app after the saved session is restored. Otherwise, the first screen would start without data. */
export function SessionGate({ children }: PropsWithChildren) {
  const realm = useRealm()
  const [isReady, setIsReady] = useState(false)

  useEffect(() => {
    appReady.then(async () => {
      // After a reload by another tab, `resumeGuestSession` is not even called. The signed-in
      // module is awaited here only if a guest session was resumed.
      if (!isReloadedByOtherTab() && (await resumeGuestSession(realm))) await loadSignedInApp()
      // Must come before `setIsReady`, because the children mount after that and expect the data.
      syncLocalProfiles(realm)
      setIsReady(true)
    })
  }, [realm])

  return isReady ? children : <DelayedLoadingIndicator />
}
