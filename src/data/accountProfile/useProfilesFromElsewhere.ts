import { useEffect } from 'react'
import { useRealm } from '@/core/database/RealmProvider'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import { getAccountProfilesByUserId } from './getAccountProfilesByUserId'

/** An account that has no profile here may have one all the same, made on another device since. */
export function useProfilesFromElsewhere() {
  const realm = useRealm()
  const userId = useAppSelector(getUserInfo)?._id

  useEffect(() => {
    if (userId) getAccountProfilesByUserId(realm, userId)
  }, [realm, userId])
}
