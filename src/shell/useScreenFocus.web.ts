import { useEffect } from 'react'
import {
  chatNavigationRef,
  containers,
  menuStackNavigatorRef,
  navigationRef,
  profileStackNavigatorRef,
} from '@/core/navigation/navigationRef'
import { useAppSelector } from '@/core/store/hooks'
import type { RootState } from '@/core/store/rootReducer'
import { getChatModalStatus } from '@/core/store/selectors/chat'
import { getShowMenuStack, getShowProfileStack } from '@/core/store/selectors/dashboard'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'
import { useTranslate } from '@/core/translation/useTranslate'

/** A screen that is covered or on its way out may still be seen. */
const isShown = (element: Element) =>
  element.checkVisibility() && !element.closest('[aria-hidden=true], [inert]')

const findHeading = () =>
  [...document.querySelectorAll('h1')].find((heading) => heading.textContent && isShown(heading))

/** The control that had the focus on each screen, by the key of its route. */
const places = new Map<string, HTMLElement>()

/** The stack that has the window, or the part of it that can be reached, to itself. */
function frontContainer(state: RootState) {
  if (getChatModalStatus(state) !== CHAT_MODAL_STATUS.CLOSE) return chatNavigationRef
  if (getShowMenuStack(state)) return menuStackNavigatorRef
  return getShowProfileStack(state) ? profileStackNavigatorRef : navigationRef
}

function currentKey() {
  const container = frontContainer(store.getState())
  return (container.isReady() && container.getCurrentRoute()?.key) || ''
}

function rememberPlace({ target }: FocusEvent) {
  if (!(target instanceof HTMLElement) || !target.closest('#root')) return
  // Not a field: a phone would bring up its keyboard with the screen. Nor the control before it, which
  // the next Enter would press.
  if (target.matches('input, textarea')) places.delete(currentKey())
  else places.set(currentKey(), target)
}

/** Also false while a dialog is open: it keeps the focus until it is gone. */
function isFocusNowhere() {
  const { activeElement } = document
  const isLost = !activeElement || activeElement === document.body || !isShown(activeElement)
  return isLost && !document.querySelector('[aria-modal=true]')
}

/** A screen to which the person returns is drawn some frames after the change. */
const LONGEST_WAIT = 10

function follow(framesLeft = LONGEST_WAIT) {
  for (const [key, place] of places) if (!place.isConnected) places.delete(key)
  const heading = findHeading()
  const place = places.get(currentKey()) ?? heading
  const isDrawn = heading && place?.checkVisibility()
  if (!isDrawn && framesLeft > 0) {
    requestAnimationFrame(() => follow(framesLeft - 1))
    return
  }
  document.title = heading ? `${heading.textContent} · Tavi Ro` : 'Tavi Ro'
  if (heading) heading.tabIndex = -1
  if (isFocusNowhere()) place?.focus({ preventScroll: true })
}

/**
 * For who hears the app or moves by keys: the page's title follows the screen's heading, and after a
 * change of screen the focus is at the heading or, on the way back, where it was.
 */
export function useScreenFocus() {
  const { language } = useTranslate().i18n
  const front = useAppSelector(frontContainer)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the heading speaks the language, and is the one in front
  useEffect(() => follow(), [language, front])

  useEffect(() => {
    const layers = new MutationObserver(() => follow())
    layers.observe(document.body, { childList: true })
    addEventListener('focusin', rememberPlace)
    const stops = containers.map((container) => container.addListener('state', () => follow()))
    return () => {
      layers.disconnect()
      removeEventListener('focusin', rememberPlace)
      for (const stop of stops) stop()
    }
  }, [])
}
