import { useEffect } from 'react'
import {
  chatNavigationRef,
  menuStackNavigatorRef,
  navigationContainers,
  navigationRef,
  profileStackNavigatorRef,
} from '@/core/navigation/navigationRef'
import { isRendered } from '@/core/platform/isRendered.web'
import { useAppSelector } from '@/core/store/hooks'
import type { RootState } from '@/core/store/rootReducer'
import { getChatModalStatus } from '@/core/store/selectors/chat'
import { getShowMenuStack, getShowProfileStack } from '@/core/store/selectors/dashboard'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'
import { useTranslate } from '@/core/translation/useTranslate'

/**
 * Returns whether an element is on the current screen. Other screens may still be visible, but are hidden
 * from screen readers.
 */
const isOnCurrentScreen = (element: Element) =>
  isRendered(element) && !element.closest('[aria-hidden=true], [inert]')

const findHeading = () =>
  [...document.querySelectorAll('h1')].find(
    (heading) => heading.textContent && isOnCurrentScreen(heading),
  )

/** The last focused element of each screen. The keys are the keys of the routes. */
const lastFocused = new Map<string, HTMLElement>()

/** Returns the navigation that the user is currently using: the chat, an open panel or the main screens. */
function getFrontContainer(state: RootState) {
  if (getChatModalStatus(state) !== CHAT_MODAL_STATUS.CLOSE) return chatNavigationRef
  if (getShowMenuStack(state)) return menuStackNavigatorRef
  return getShowProfileStack(state) ? profileStackNavigatorRef : navigationRef
}

function getCurrentRouteKey() {
  const container = getFrontContainer(store.getState())
  return (container.isReady() && container.getCurrentRoute()?.key) || ''
}

function rememberFocus({ target }: FocusEvent) {
  if (!(target instanceof HTMLElement) || !target.closest('#root')) return
  // Does not remember text fields, because restoring their focus would open the keyboard of a phone. Also
  // forgets the previous control: after going back, pressing Enter would trigger it.
  if (target.matches('input, textarea')) lastFocused.delete(getCurrentRouteKey())
  else lastFocused.set(getCurrentRouteKey(), target)
}

/** Whether the user's last action was typing into a text field. */
let isTyping = false
const startTyping = () => {
  isTyping = true
}
const stopTyping = () => {
  isTyping = false
}

/** Returns whether no visible element has the focus. While a dialog is open, the dialog controls the focus. */
function isFocusLost() {
  const { activeElement } = document
  const hasNoTarget =
    !activeElement || activeElement === document.body || !isOnCurrentScreen(activeElement)
  return hasNoTarget && !document.querySelector('[aria-modal=true]')
}

/**
 * The heading of a new screen may not be rendered yet. Looks for it again in the following frames, up to this
 * many times.
 */
const MAX_FRAMES = 10

function updateTitleAndFocus(framesLeft = MAX_FRAMES) {
  for (const [key, element] of lastFocused) if (!element.isConnected) lastFocused.delete(key)
  const heading = findHeading()
  const element = lastFocused.get(getCurrentRouteKey()) ?? heading
  const isDrawn = heading && element && isRendered(element)
  if (!isDrawn && framesLeft > 0) {
    requestAnimationFrame(() => updateTitleAndFocus(framesLeft - 1))
    return
  }
  document.title = heading ? `${heading.textContent} · Tavi Ro` : 'Tavi Ro'
  if (heading) heading.tabIndex = -1
  // If the user was typing and the field has disappeared, focuses the heading. Otherwise, the next press of
  // Enter could trigger a button.
  if (isFocusLost()) (isTyping ? heading : element)?.focus({ preventScroll: true })
}

/**
 * Helps keyboard and screen reader users when the screen changes. Updates the page's title and moves the
 * focus to the heading of the new screen. After going back, restores the previous focus.
 */
export function useUpdateTitleAndFocus() {
  const { language } = useTranslate().i18n
  const frontContainer = useAppSelector(getFrontContainer)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the heading depends on both
  useEffect(() => updateTitleAndFocus(), [language, frontContainer])

  useEffect(() => {
    const bodyObserver = new MutationObserver(() => updateTitleAndFocus())
    bodyObserver.observe(document.body, { childList: true })
    addEventListener('focusin', rememberFocus)
    addEventListener('input', startTyping, true)
    addEventListener('keydown', stopTyping, true)
    addEventListener('pointerdown', stopTyping, true)
    const unsubscribers = navigationContainers.map((container) =>
      container.addListener('state', () => updateTitleAndFocus()),
    )
    return () => {
      bodyObserver.disconnect()
      removeEventListener('focusin', rememberFocus)
      removeEventListener('input', startTyping, true)
      removeEventListener('keydown', stopTyping, true)
      removeEventListener('pointerdown', stopTyping, true)
      for (const unsubscribe of unsubscribers) unsubscribe()
    }
  }, [])
}
