import { type AppLink, createAppLink } from './appLink'
import { recordDeviceRequest } from './deviceRequests'

/** Replaces `market://` URLs, which only work on phones. */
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

/** Resolves after listeners have received the link that opened the page, or immediately if there is none. */
export const waitForInitialLink = () => new Promise<void>((resolve) => setTimeout(resolve))

/** Whether the page was reloaded, so that the user continues an earlier visit. */
export function isVisitContinued() {
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[]
  return visit?.type === 'reload'
}
