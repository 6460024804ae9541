import { type AppLink, createAppLink } from './appLink'
import { recordDeviceRequest } from './deviceRequests'

/** Replaces `market://` in store links, which only works on phones. */
const STORE_PAGES = 'https://play.google.com/store/apps/'

const MAIL_LINKS = /\/(verify-email|reset-password|invite-group)\b/

export async function openLink(url: string): Promise<void> {
  recordDeviceRequest('openLink', url)
  // Opening an email in a new tab would leave an empty tab behind.
  if (url.startsWith('mailto:')) location.assign(url)
  else window.open(url.replace('market://', STORE_PAGES), '_blank', 'noopener')
}

/**
 * Calls the listener once if the page was opened by a link from an email. Returns a function that removes the
 * listener.
 */
export function subscribeToLinks(listener: (link: AppLink) => void): () => void {
  const { pathname, search } = location
  if (!MAIL_LINKS.test(pathname)) return () => {}
  const timeout = setTimeout(() => {
    // Remove the token from the URL, so that it does not appear in the history or in copied links.
    history.replaceState(null, '', '/')
    listener(createAppLink(pathname, search))
  })
  return () => clearTimeout(timeout)
}

/**
 * Resolves after the link that opened the page has been passed to listeners, or immediately if there is none.
 */
export const waitForInitialLink = () => new Promise<void>((resolve) => setTimeout(resolve))

/** Whether the user returns to an earlier session by reloading the page. */
export function isResumedSession() {
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[]
  return visit?.type === 'reload'
}
