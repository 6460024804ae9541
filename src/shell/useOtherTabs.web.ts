import { useEffect } from 'react'
import { leaveWhatWasSaidHere } from '@/chat/conversation/outbox'
import { useRealm } from '@/core/database/RealmProvider'
import { listenToOtherTabs } from '@/core/platform/itemStore'
import { persistor } from '@/core/store/store'
import { restoreLocalProfiles } from '@/data/accountProfile/profileList'

/** Answers whether the session has ended in another tab, with which the page starts anew. */
export async function startAnewWhenOver() {
  const isOver = await persistor.isSessionOver()
  if (isOver) location.reload()
  return isOver
}

/**
 * Tabs share what the device keeps. One that comes to the front after a sign-in or a sign-out in
 * another would go on as the former user, in records that are somebody else's by now. Nor would it show
 * a profile that was made there, or what was said in the chat.
 */
export function useOtherTabs() {
  const realm = useRealm()

  useEffect(() => {
    const compareSessions = async () => {
      if (!(await startAnewWhenOver())) restoreLocalProfiles(realm)
    }
    const catchUp = async () => {
      if (!(await startAnewWhenOver())) persistor.catchUp()
    }
    addEventListener('focus', compareSessions)
    addEventListener('pagehide', leaveWhatWasSaidHere)
    const stopListening = listenToOtherTabs(catchUp)
    return () => {
      removeEventListener('focus', compareSessions)
      removeEventListener('pagehide', leaveWhatWasSaidHere)
      stopListening()
    }
  }, [realm])
}
