import { useEffect } from 'react'
import { markMessagesOfTabAsFailed } from '@/chat/conversation/outbox'
import { useRealm } from '@/core/database/RealmProvider'
import { subscribeToOtherTabs } from '@/core/platform/itemStore'
import { persistor } from '@/core/store/store'
import { syncLocalProfiles } from '@/data/accountProfile/profileList'

/** Reloads the page if the user has changed or signed out in another tab. Returns whether it does. */
export async function reloadIfSessionEnded() {
  const hasEnded = await persistor.isSessionOver()
  if (hasEnded) {
    history.replaceState({ ...history.state, isReloaded: true }, '')
    location.reload()
  }
  return hasEnded
}

/**
 * Whether the page was reloaded because of a change in another tab. If a guest is signing up there, this tab must not
 * sign the guest in again. Only true for the first call: later, the user may reload the page.
 */
export function isReloadedByOtherTab(): boolean {
  const { isReloaded = false, ...state } = history.state ?? {}
  if (isReloaded) history.replaceState(state, '')
  return isReloaded
}

/**
 * Keeps this browser tab up to date with the others. Without this, it would continue with the previous user
 * after a sign-in or sign-out in another tab, and would not show profiles and messages that were added there.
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
    addEventListener('pagehide', markMessagesOfTabAsFailed)
    const unsubscribe = subscribeToOtherTabs(handleOtherTab)
    return () => {
      removeEventListener('focus', handleFocus)
      removeEventListener('pagehide', markMessagesOfTabAsFailed)
      unsubscribe()
    }
  }, [realm])
}
