/*
 * Moves a guest's records to an account in two stages and tracks the status for the screen. If the
 * store has no syncTrialUser yet, the first run only switches the guest to the account; that sets
 * syncTrialUser, and the effect runs again to transfer the records. Success starts a countdown
 * that ends in signing out.
 */
import { usePreventRemove } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useRealm } from '@/core/database/RealmProvider'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { useRole } from '@/core/session/useRole'
import { useSignOut } from '@/core/session/useSignOut'
import { useAppSelector } from '@/core/store/hooks'
import { getSyncTrialUser, getUserInfo } from '@/core/store/selectors/user'
import type { SyncTrialUser } from '@/core/types/user'
import { LoggerService } from '@/core/utils/logger'
import { runAfterInteractions } from '@/core/utils/runAfterInteractions'
import { useIsMounted } from '@/core/utils/useIsMounted'
import { useTimeout } from '@/core/utils/useTimeout'
import { switchGuestToAccount } from '@/data/auth/switchGuestToAccount'
import { useAuthByDDP } from '@/data/auth/useAuthByDDP'
import { findGuestProfile, moveGuestRecords } from '@/data/user/moveGuestRecords'
import { showMovedRecords } from '@/data/user/showMovedRecords'

type SynchronizationStatus = 'SYNCHRONIZING' | 'SYNCHRONIZATION_SUCCESS' | 'SYNCHRONIZATION_FAILED'

/** Minimum time to show the progress message, in milliseconds. */
const MIN_DURATION = 500

export function useSynchronization() {
  const realm = useRealm()
  const userInfo = useAppSelector(getUserInfo)
  const syncTrialUser = useAppSelector(getSyncTrialUser)
  const isGuest = useRole().role().isTrial
  const { setTokenHeader } = useAuthByDDP()
  const { onSignOut: goToLogin } = useSignOut()
  // Starts as running, so the progress message is visible before the effect begins the work.
  const [synchronizationStatus, setSynchronizationStatus] =
    useState<SynchronizationStatus>('SYNCHRONIZING')
  const [trialUserSynced, setTrialUserSynced] = useState(false)
  const isSynchronized = synchronizationStatus === 'SYNCHRONIZATION_SUCCESS'
  // Requires syncTrialUser, so the user can still go back while the account is loading.
  const isTransferring = synchronizationStatus === 'SYNCHRONIZING' && Boolean(syncTrialUser)
  const isMounted = useIsMounted()
  // A function instead of a boolean, so that switchGuestToAccount learns whether the screen is
  // open at the time it asks.
  const isStillOpen = () => isMounted.current
  const { timeoutStop: remainTimeGoToLogin } = useTimeout({ isValue: isSynchronized })

  function showStatus(status: SynchronizationStatus) {
    // Has to precede the state change, because it applies to the layout which that change causes.
    animateNextLayout()
    setSynchronizationStatus(status)
  }

  async function transferRecords({ userIdSync, accessTokenSync }: SyncTrialUser) {
    setTokenHeader(accessTokenSync)
    // A missing guest profile is a failure only in this case. For a signed-in account that already
    // has a language, such as 'vi', the transfer continues without one.
    const isNewAccount = isGuest || !userInfo?.language
    await new Promise((resolve) => setTimeout(resolve, MIN_DURATION))
    // Looked up before the move, since the guest has no profile afterwards, while showMovedRecords
    // still needs its id.
    const guestProfile = findGuestProfile(realm)
    if (isNewAccount && !guestProfile) {
      setTrialUserSynced(true)
      showStatus('SYNCHRONIZATION_FAILED')
      return
    }
    await moveGuestRecords(realm, userIdSync)
    showMovedRecords(realm, guestProfile?._id)
    showStatus('SYNCHRONIZATION_SUCCESS')
  }

  async function handleSyncTrialUser() {
    // Replaces the failure message when the user tries again.
    showStatus('SYNCHRONIZING')
    try {
      if (syncTrialUser) await transferRecords(syncTrialUser)
      // Sets `syncTrialUser`, which triggers the effect below.
      else if (isGuest) await switchGuestToAccount(realm, isStillOpen, userInfo?.language)
    } catch (error) {
      LoggerService({ funcName: 'useSynchronization.handleSyncTrialUser', text: error })
      showStatus('SYNCHRONIZATION_FAILED')
    }
  }

  // Gives the effect the latest handler without listing it as a dependency, so an ordinary render
  // does not start another transfer.
  const start = useEffectEvent(handleSyncTrialUser)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another account requires a new transfer
  useEffect(() => runAfterInteractions(() => start()), [syncTrialUser])

  const openLogin = useEffectEvent(goToLogin)
  useEffect(() => {
    if (remainTimeGoToLogin === 0) openLogin()
  }, [remainTimeGoToLogin])

  // Prevents going back during the transfer. Afterwards the guest has no records left, so going
  // back opens the sign-in.
  usePreventRemove(isTransferring || isSynchronized || trialUserSynced, () => {
    // During the transfer the attempt to go back is simply ignored.
    if (!isTransferring) goToLogin()
  })

  return {
    synchronizationStatus,
    trialUserSynced,
    remainTimeGoToLogin,
    handleSyncTrialUser,
    goToLogin,
  }
}
