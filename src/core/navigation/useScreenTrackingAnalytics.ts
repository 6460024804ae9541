import { useEffect, useRef } from 'react'
import { logScreenView } from '@/core/platform/analytics'
import { useAppSelector } from '@/core/store/hooks'
import { getChatModalStatus } from '@/core/store/selectors/chat'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'
import { chatNavigationRef, navigationRef } from './navigationRef'

const getRouteName = (container: typeof navigationRef | typeof chatNavigationRef) =>
  container.isReady() ? container.getCurrentRoute()?.name : undefined

/**
 * Reports each screen that the user opens to the analytics service. While the chat is open, only reports the
 * chat's screens. Call this hook once for each navigation container.
 */
export function useScreenTrackingAnalytics() {
  const isChatOpen = useAppSelector(getChatModalStatus) !== CHAT_MODAL_STATUS.CLOSE
  const container = isChatOpen ? chatNavigationRef : navigationRef
  const lastName = useRef<string>(undefined)

  useEffect(() => {
    lastName.current = getRouteName(container)
  }, [container])

  return {
    async onStateChange() {
      const name = getRouteName(container)
      if (!name || name === lastName.current) return
      const previousName = lastName.current
      // Set this before the request ends. Otherwise another state change would log the same screen again.
      lastName.current = name
      await logScreenView(name).catch(() => {
        if (lastName.current === name) lastName.current = previousName
      })
    },
  }
}
