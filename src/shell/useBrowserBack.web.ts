import type { NavigationState, PartialState } from '@react-navigation/native'
import { useEffect } from 'react'
import { goBack, navigationRef } from '@/core/navigation/navigationRef'
import { openModals } from '@/core/platform/backPresses'
import { pressBack } from '@/core/platform/useBackPress.web'
import { getChatModalStatus } from '@/core/store/selectors/chat'
import { getShowMenuStack, getShowProfileStack } from '@/core/store/selectors/dashboard'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'

type State = NavigationState | PartialState<NavigationState>

/** How often the app can go back before its first screen is reached. */
function countSteps(state: State | undefined): number {
  if (!state) return 0
  const { type, routes, index = 0, history = [] } = state
  if (type === 'tab') return history.length - 1
  return routes.slice(0, index + 1).reduce((sum, route) => sum + countSteps(route.state), index)
}

/** What lies above the screens, the first one too: a press on "back" leaves only that. */
function countLayers() {
  const state = store.getState()
  const isChatOpen = getChatModalStatus(state) !== CHAT_MODAL_STATUS.CLOSE
  const isPanelOpen = getShowMenuStack(state) || getShowProfileStack(state)
  return Number(isChatOpen) + Number(isPanelOpen)
}

/**
 * Lets the browser's back button do what a phone's does: close the open dialog, or do what the screen
 * does with it, or go back one screen. For that each step has an entry in the browser's history, all
 * with the same address.
 */
export function useBrowserBack() {
  useEffect(() => {
    // A page that was loaded anew still has the entries of the screens that it has forgotten.
    let entries: number = history.state?.steps ?? 0
    let isCatchingUp = false

    function followApp() {
      if (isCatchingUp) return
      const steps = countSteps(navigationRef.getRootState()) + countLayers()
      while (entries < steps) history.pushState({ steps: ++entries }, '')
      if (entries === steps) return
      isCatchingUp = true
      history.go(steps - entries)
    }

    function followBrowser({ state }: PopStateEvent) {
      const present: number = state?.steps ?? 0
      const stepsBack = entries - present
      entries = present
      if (isCatchingUp) isCatchingUp = false
      else if (!openModals.press() && !pressBack()) {
        for (let step = 0; step < stepsBack; step++) goBack()
      }
      followApp()
    }

    addEventListener('popstate', followBrowser)
    const stop = navigationRef.addListener('state', followApp)
    const stopLayers = store.subscribe(followApp)
    return () => {
      removeEventListener('popstate', followBrowser)
      stop()
      stopLayers()
    }
  }, [])
}
