import { useEffect } from 'react'
import { markMessagesFromThisTabAsFailed } from '@/chat/conversation/outbox'
import { useRealm } from '@/core/database/RealmProvider'
import { subscribeToOtherTabs } from '@/core/platform/itemStore'
import { persistor } from '@/core/store/store'
import { syncLocalProfiles } from '@/data/accountProfile/profileList'

/** Reloads the page if somebody has signed in or out in another browser tab. Returns whether the page reloads. */
export async function reloadIfSessionEnded() {
  const hasEnded = await persistor.isSessionOver()
  if (hasEnded) {
    history.replaceState({ ...history.state, isReloaded: true }, '')
    location.reload()
  }
  return hasEnded
}

/**
 * Returns whether the page was reloaded because of another browser tab. In that case, do not restore the
 * guest session: the guest may be signing up in the other tab. Only the first call can return true, because
 * later reloads have other reasons.
 */
export function isReloadedByOtherTab(): boolean {
  const { isReloaded = false, ...state } = history.state ?? {}
  if (isReloaded) history.replaceState(state, '')
  return isReloaded
}

/**
 * Keeps several browser tabs in sync. Without this, a tab would still show the previous user after a sign-out
 * in another tab, and would miss new profiles and messages.
 */
export function useBrowserTabSync() {
  const realm = useRealm()

  useEffect(() => {
    const handleFocus = async () => {
      if (!(await reloadIfSessionEnded())) syncLocalProfiles(realm)
    }
    const handleOtherTab = async () => {
      if (!(await reloadIfSessionEnded())) persistor.mergeOtherTabs()
    }
    addEventListener('focus', handleFocus)
    addEventListener('pagehide', markMessagesFromThisTabAsFailed)
    const unsubscribe = subscribeToOtherTabs(handleOtherTab)
    return () => {
      removeEventListener('focus', handleFocus)
      removeEventListener('pagehide', markMessagesFromThisTabAsFailed)
      unsubscribe()
    }
  }, [realm])
}
