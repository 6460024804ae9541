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

/** Covered and closing screens may still be visible, but are hidden from screen readers. */
const isOnCurrentScreen = (element: Element) =>
  isRendered(element) && !element.closest('[aria-hidden=true], [inert]')

const findHeading = () =>
  [...document.querySelectorAll('h1')].find(
    (heading) => heading.textContent && isOnCurrentScreen(heading),
  )

/** The last focused element of each screen, by the key of its route. */
const lastFocused = new Map<string, HTMLElement>()

/** Returns the navigation container in which the user currently moves. */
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
  // Do not restore the focus of a text field, because a phone would open its keyboard. Forget the control
  // before it as well, or the next press of Enter would trigger it.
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

/** Whether the focus needs a new target. False while a dialog is open, because the dialog keeps the focus. */
function isFocusLost() {
  const { activeElement } = document
  const hasNoTarget =
    !activeElement || activeElement === document.body || !isOnCurrentScreen(activeElement)
  return hasNoTarget && !document.querySelector('[aria-modal=true]')
}

/**
 * The maximum number of frames to wait for the screen. After going back, it takes a few until it is rendered.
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
  // A field can disappear while the user is typing, for example because the profile was deleted. Focusing the heading
  // then prevents the next Enter from pressing a control.
  if (isFocusLost()) (isTyping ? heading : element)?.focus({ preventScroll: true })
}

/**
 * Updates the page's title and moves the focus when the screen changes, for screen readers and keyboard
 * users. The focus goes to the heading or, after going back, to the element that had it before.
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
