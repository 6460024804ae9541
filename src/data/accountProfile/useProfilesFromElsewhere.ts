import { useEffect } from 'react'
import { useRealm } from '@/core/database/RealmProvider'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import { getAccountProfilesByUserId } from './getAccountProfilesByUserId'

/** Loads the profile list of a user who has no profile on this device. Another device may have created one. */
export function useProfilesFromElsewhere() {
  const realm = useRealm()
  const userId = useAppSelector(getUserInfo)?._id

  useEffect(() => {
    if (userId) getAccountProfilesByUserId(realm, userId)
  }, [realm, userId])
}
