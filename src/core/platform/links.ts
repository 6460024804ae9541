import { Linking } from 'react-native'
import { APP_SCHEME, type AppLink, parseAppLink } from './appLink'
import { getConfigValue } from './buildConfig'

export type { AppLink }

let isInitialLinkHandled = false

/** Opens a web page, an email or a store page outside the app. Rejects if no app can open the URL. */
export async function openLink(url: string): Promise<void> {
  await Linking.openURL(url)
}

/**
 * Calls the listener with every link that opens the app. The first listener also receives the link that started
 * the app. Returns a function that removes the listener.
 */
export function subscribeToLinks(listener: (link: AppLink) => void): () => void {
  const handleUrl = (url: string) => {
    const link = parseAppLink(url, APP_SCHEME, getConfigValue('LINK_DOMAIN'))
    if (link) listener(link)
  }
  const subscription = Linking.addEventListener('url', ({ url }) => handleUrl(url))
  if (!isInitialLinkHandled) {
    isInitialLinkHandled = true
    Linking.getInitialURL().then((url) => url && handleUrl(url))
  }
  return () => subscription.remove()
}

/**
 * Resolves after the link that started the app has been passed to listeners, or immediately if there is none.
 */
export const waitForInitialLink = async () => void (await Linking.getInitialURL())

/**
 * Whether the user returns to an earlier session. Always true on phones, because they can close a background
 * app at any time.
 */
export const isResumedSession = () => true
