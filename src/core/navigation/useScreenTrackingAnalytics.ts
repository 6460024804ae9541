import { useEffect, useRef } from 'react'
import { logScreenView } from '@/core/platform/analytics'
import { useAppSelector } from '@/core/store/hooks'
import { getChatModalStatus } from '@/core/store/selectors/chat'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'
import { chatNavigationRef, navigationRef } from './navigationRef'

const shownIn = (container: typeof navigationRef | typeof chatNavigationRef) =>
  container.isReady() ? container.getCurrentRoute()?.name : undefined

/**
 * Counts the screens that a person looks at: those of the app, or of the chat while it is open. Each
 * navigation container has a call of its own. The panels beside a tablet's home count as home.
 */
export function useScreenTrackingAnalytics() {
  const isChatOpen = useAppSelector(getChatModalStatus) !== CHAT_MODAL_STATUS.CLOSE
  const container = isChatOpen ? chatNavigationRef : navigationRef
  const lastName = useRef<string>(undefined)

  useEffect(() => {
    lastName.current = shownIn(container)
  }, [container])

  return {
    async onStateChange() {
      const name = shownIn(container)
      if (!name || name === lastName.current) return
      const former = lastName.current
      // At once: another change may come before the count has arrived.
      lastName.current = name
      await logScreenView(name).catch(() => {
        if (lastName.current === name) lastName.current = former
      })
    },
  }
}
