import { type AppLink, toAppLink } from './appLink'
import { keepRequest } from './deviceRequests'

/** Where a browser finds what a phone opens in its store. */
const STORE_PAGES = 'https://play.google.com/store/apps/'

const MAIL_LINKS = /\/(verify-email|reset-password|invite-group)\b/

export async function openLink(address: string): Promise<void> {
  keepRequest('openLink', address)
  // A mail opens in a program of its own and would leave an empty tab behind.
  if (address.startsWith('mailto:')) location.assign(address)
  else window.open(address.replace('market://', STORE_PAGES), '_blank', 'noopener')
}

/** A page is opened by one link, its own address, which is reported once. */
export function listenLinks(listener: (link: AppLink) => void): () => void {
  const { pathname, search } = location
  if (!MAIL_LINKS.test(pathname)) return () => {}
  const timeout = setTimeout(() => {
    // The token works once; it has no business in the history or in a copied address.
    history.replaceState(null, '', '/')
    listener(toAppLink(pathname, search))
  })
  return () => clearTimeout(timeout)
}

/** Settled when the link that opened the app, if one did, has been reported. */
export const openingLinkReported = () => new Promise<void>((resolve) => setTimeout(resolve))

/** Whether this tab had the app open just before, as when the page is loaded anew. */
export function isVisitContinued() {
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[]
  return visit?.type === 'reload'
}
