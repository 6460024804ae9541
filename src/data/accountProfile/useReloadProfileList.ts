import { useEffect, useEffectEvent } from 'react'
import { useRealm } from '@/core/database/RealmProvider'
import { isMainStackShown } from '@/core/navigation/isMainStackShown'
import { navigationRef, reset } from '@/core/navigation/navigationRef'
import { BOTTOM_TAB, MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useLiveCollection } from '@/core/server/useLiveCollection'
import { useSubscription } from '@/core/server/useSubscription'
import { useAppSelector } from '@/core/store/hooks'
import { getLoadingRoot } from '@/core/store/selectors/loading'
import { getUserInfo } from '@/core/store/selectors/user'
import { waitForInteractions } from '@/core/utils/runAfterInteractions'
import { getAccountProfilesByUserId } from './getAccountProfilesByUserId'

/**
 * Closes the form for a new profile. The form would stay open when the app switches to the main stack, because both
 * stacks have a route with the same name.
 */
async function closeNewProfileForm() {
  await waitForInteractions()
  const isFormShown = navigationRef.getCurrentRoute()?.name === MAIN_BOTTOM_TAB_ROUTE.ADD_PROFILE
  if (isFormShown && isMainStackShown()) reset(BOTTOM_TAB.HOME)
}

/**
 * Loads the profile list of a user who has no profile on this device, and loads it again when the user creates or joins
 * a profile on another device. The home screen opens as soon as there is a profile.
 */
export function useReloadProfileList() {
  const realm = useRealm()
  const userId = useAppSelector(getUserInfo)?._id
  const isLoadingRoot = useAppSelector(getLoadingRoot)
  useSubscription('accountProfile', userId ? [userId] : null)
  const liveProfiles = useLiveCollection('account_profiles')

  const load = useEffectEvent(async () => {
    // While the loading overlay is shown, the user is creating a profile, which updates the list anyway.
    if (!userId || isLoadingRoot) return
    await getAccountProfilesByUserId(realm, userId)
    await closeNewProfileForm()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the live profiles requires a new list
  useEffect(() => {
    load()
  }, [userId, liveProfiles])
}
