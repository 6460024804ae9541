import { usePreventRemove } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useRealm } from '@/core/database/RealmProvider'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { useRole } from '@/core/session/useRole'
import { useSignOut } from '@/core/session/useSignOut'
import { useAppSelector } from '@/core/store/hooks'
import { getSyncTrialUser, getUserInfo } from '@/core/store/selectors/user'
import type { SyncTrialUser } from '@/core/types/user'
import { afterInteractions } from '@/core/utils/afterInteractions'
import { LoggerService } from '@/core/utils/logger'
import { useIsMounted } from '@/core/utils/useIsMounted'
import { useTimeout } from '@/core/utils/useTimeout'
import { enterGuestsAccount } from '@/data/auth/enterGuestsAccount'
import { useAuthByDDP } from '@/data/auth/useAuthByDDP'
import { findGuestProfile, handOverGuest } from '@/data/user/handOverGuest'

type SynchronizationStatus = 'SYNCHRONIZING' | 'SYNCHRONIZATION_SUCCESS' | 'SYNCHRONIZATION_FAILED'

/** The work takes no time at all; a message that only flashes up makes nobody trust it. */
const SHORTEST_WAIT = 500

export function useSynchronization() {
  const realm = useRealm()
  const userInfo = useAppSelector(getUserInfo)
  const syncTrialUser = useAppSelector(getSyncTrialUser)
  const isGuest = useRole().role().isTrial
  const { setTokenHeader } = useAuthByDDP()
  const { onSignOut: goToLogin } = useSignOut()
  const [synchronizationStatus, setSynchronizationStatus] =
    useState<SynchronizationStatus>('SYNCHRONIZING')
  const [trialUserSynced, setTrialUserSynced] = useState(false)
  const isSynchronized = synchronizationStatus === 'SYNCHRONIZATION_SUCCESS'
  const isHandingOver = synchronizationStatus === 'SYNCHRONIZING' && Boolean(syncTrialUser)
  const isMounted = useIsMounted()
  const isAwaited = () => isMounted.current
  const { timeoutStop: remainTimeGoToLogin } = useTimeout({ isValue: isSynchronized })

  function show(status: SynchronizationStatus) {
    animateNextLayout()
    setSynchronizationStatus(status)
  }

  async function handOver({ userIdSync, accessTokenSync }: SyncTrialUser) {
    setTokenHeader(accessTokenSync)
    const isNewAccount = isGuest || !userInfo?.language
    await new Promise((resolve) => setTimeout(resolve, SHORTEST_WAIT))
    if (isNewAccount && !findGuestProfile(realm)) {
      setTrialUserSynced(true)
      show('SYNCHRONIZATION_FAILED')
      return
    }
    await handOverGuest(realm, userIdSync)
    show('SYNCHRONIZATION_SUCCESS')
  }

  async function handleSyncTrialUser() {
    show('SYNCHRONIZING')
    try {
      if (syncTrialUser) await handOver(syncTrialUser)
      // Names the account, which begins this anew.
      else if (isGuest) await enterGuestsAccount(realm, isAwaited, userInfo?.language)
    } catch (error) {
      LoggerService({ funcName: 'useSynchronization.handleSyncTrialUser', text: error })
      show('SYNCHRONIZATION_FAILED')
    }
  }

  const start = useEffectEvent(handleSyncTrialUser)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another account begins anew
  useEffect(() => afterInteractions(() => start()), [syncTrialUser])

  const leave = useEffectEvent(goToLogin)
  useEffect(() => {
    if (remainTimeGoToLogin === 0) leave()
  }, [remainTimeGoToLogin])

  // The guest has no records any more to go back to, or is about to have none.
  usePreventRemove(isHandingOver || isSynchronized || trialUserSynced, () => {
    if (!isHandingOver) goToLogin()
  })

  return {
    synchronizationStatus,
    trialUserSynced,
    remainTimeGoToLogin,
    handleSyncTrialUser,
    goToLogin,
  }
}
