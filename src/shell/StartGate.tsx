import { type PropsWithChildren, useEffect, useState } from 'react'
import { useRealm } from '@/core/database/RealmProvider'
import { restoreLocalProfiles } from '@/data/accountProfile/profileList'
import { LateIndicator } from './LateIndicator'
import { prepared } from './startUp'

/** Draws no screen until the saved session is back, so that no screen starts from an empty store. */
export function StartGate({ children }: PropsWithChildren) {
  const realm = useRealm()
  const [isOpen, setIsOpen] = useState(false)

  useEffect(() => {
    prepared.then(() => {
      restoreLocalProfiles(realm)
      setIsOpen(true)
    })
  }, [realm])

  return isOpen ? children : <LateIndicator />
}
