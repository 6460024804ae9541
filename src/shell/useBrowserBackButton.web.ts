import type { NavigationState, PartialState } from '@react-navigation/native'
import { useEffect } from 'react'
import { goBack, navigationRef } from '@/core/navigation/navigationRef'
import { modalBackHandlers } from '@/core/platform/backHandlers'
import { runBackHandlers } from '@/core/platform/useBackPress.web'
import { getChatModalStatus } from '@/core/store/selectors/chat'
import { getShowMenuStack, getShowProfileStack } from '@/core/store/selectors/dashboard'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'

type State = NavigationState | PartialState<NavigationState>

/** Returns how many screens the user can go back. */
function countScreenSteps(state: State | undefined): number {
  if (!state) return 0
  const { type, routes, index = 0, history = [] } = state
  if (type === 'tab') return history.length - 1
  return routes
    .slice(0, index + 1)
    .reduce((sum, route) => sum + countScreenSteps(route.state), index)
}

/** Returns how many panels are open, such as the chat. The back button closes them first. */
function countOpenPanels() {
  const state = store.getState()
  const isChatOpen = getChatModalStatus(state) !== CHAT_MODAL_STATUS.CLOSE
  const isPanelOpen = getShowMenuStack(state) || getShowProfileStack(state)
  return Number(isChatOpen) + Number(isPanelOpen)
}

/**
 * Makes the browser's back button behave like the back button of a phone: it closes a dialog or goes back one
 * screen. For this purpose, the browser's history needs one entry for each step. All entries have the same
 * URL.
 */
export function useBrowserBackButton() {
  useEffect(() => {
    // After a reload, the browser's history still contains the entries from before.
    let entryCount: number = history.state?.steps ?? 0
    let isAdjustingHistory = false

    function syncHistory() {
      if (isAdjustingHistory) return
      const stepCount = countScreenSteps(navigationRef.getRootState()) + countOpenPanels()
      while (entryCount < stepCount) history.pushState({ steps: ++entryCount }, '')
      if (entryCount === stepCount) return
      isAdjustingHistory = true
      history.go(stepCount - entryCount)
    }

    function handlePopState({ state }: PopStateEvent) {
      const currentEntry: number = state?.steps ?? 0
      const stepsBack = entryCount - currentEntry
      entryCount = currentEntry
      if (isAdjustingHistory) isAdjustingHistory = false
      else if (!modalBackHandlers.press() && !runBackHandlers()) {
        for (let step = 0; step < stepsBack; step++) goBack()
      }
      syncHistory()
    }

    addEventListener('popstate', handlePopState)
    const unsubscribeFromNavigation = navigationRef.addListener('state', syncHistory)
    const unsubscribeFromStore = store.subscribe(syncHistory)
    return () => {
      removeEventListener('popstate', handlePopState)
      unsubscribeFromNavigation()
      unsubscribeFromStore()
    }
  }, [])
}
