import { useEffect } from 'react'
import { leaveWhatWasSaidHere } from '@/chat/conversation/outbox'
import { useRealm } from '@/core/database/RealmProvider'
import { listenToOtherTabs } from '@/core/platform/itemStore'
import { persistor } from '@/core/store/store'
import { restoreLocalProfiles } from '@/data/accountProfile/profileList'

/** Reloads the page if the user has changed or signed out in another tab. Returns whether it does. */
export async function startAnewWhenOver() {
  const hasEnded = await persistor.isSessionOver()
  if (hasEnded) location.reload()
  return hasEnded
}

/**
 * Keeps this browser tab up to date with the others. Without this, it would continue with the previous user
 * after a sign-in or sign-out in another tab, and would not show profiles and messages that were added there.
 */
export function useOtherTabs() {
  const realm = useRealm()

  useEffect(() => {
    const handleFocus = async () => {
      if (!(await startAnewWhenOver())) restoreLocalProfiles(realm)
    }
    const handleOtherTab = async () => {
      if (!(await startAnewWhenOver())) persistor.catchUp()
    }
    addEventListener('focus', handleFocus)
    addEventListener('pagehide', leaveWhatWasSaidHere)
    const unsubscribe = listenToOtherTabs(handleOtherTab)
    return () => {
      removeEventListener('focus', handleFocus)
      removeEventListener('pagehide', leaveWhatWasSaidHere)
      unsubscribe()
    }
  }, [realm])
}
