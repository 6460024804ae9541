import { type PropsWithChildren, useEffect, useState } from 'react'
import { useRealm } from '@/core/database/RealmProvider'
import { restoreLocalProfiles } from '@/data/accountProfile/profileList'
import { LateIndicator } from './LateIndicator'
import { prepared } from './startUp'

/** Shows the app once the saved session is restored, so that no screen starts with an empty store. */
export function StartGate({ children }: PropsWithChildren) {
  const realm = useRealm()
  const [isReady, setIsReady] = useState(false)

  useEffect(() => {
    prepared.then(() => {
      restoreLocalProfiles(realm)
      setIsReady(true)
    })
  }, [realm])

  return isReady ? children : <LateIndicator />
}
