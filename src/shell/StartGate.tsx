import { type PropsWithChildren, useEffect, useState } from 'react'
import { useRealm } from '@/core/database/RealmProvider'
import { restoreLocalProfiles } from '@/data/accountProfile/profileList'
import { returnGuest } from '@/data/auth/startAsGuest'
import { LateIndicator } from './LateIndicator'
import { prepared } from './startUp'
import { isReloadedByOtherTab } from './useOtherTabs'
import { loadSignedInApp } from './useSignedInApp'

/** Shows the app once the saved session is restored, so that no screen starts with an empty store. */
export function StartGate({ children }: PropsWithChildren) {
  const realm = useRealm()
  const [isReady, setIsReady] = useState(false)

  useEffect(() => {
    prepared.then(async () => {
      if (!isReloadedByOtherTab() && (await returnGuest(realm))) await loadSignedInApp()
      restoreLocalProfiles(realm)
      setIsReady(true)
    })
  }, [realm])

  return isReady ? children : <LateIndicator />
}
