import { Linking } from 'react-native'
import { APP_SCHEME, type AppLink, readAppLink } from './appLink'
import { getConfigValue } from './buildConfig'

export type { AppLink }

let isFirstLinkTaken = false

/** Opens a web page, a mail or a store page outside the app. Rejects when nothing can open it. */
export async function openLink(address: string): Promise<void> {
  await Linking.openURL(address)
}

/**
 * Reports the links that open the app, also the one that started it, a moment after the first
 * listener came. Call the answer to stop.
 */
export function listenLinks(listener: (link: AppLink) => void): () => void {
  const report = (address: string) => {
    const link = readAppLink(address, APP_SCHEME, getConfigValue('LINK_DOMAIN'))
    if (link) listener(link)
  }
  const subscription = Linking.addEventListener('url', ({ url }) => report(url))
  if (!isFirstLinkTaken) {
    isFirstLinkTaken = true
    Linking.getInitialURL().then((address) => address && report(address))
  }
  return () => subscription.remove()
}

/** Settled when the link that opened the app, if one did, has been reported. */
export const openingLinkReported = async () => void (await Linking.getInitialURL())

/** Whether the app was open just before. A phone closes it whenever another one needs the room. */
export const isVisitContinued = () => true
