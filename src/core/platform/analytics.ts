/*
 * Posts the name of a viewed screen and the app version as JSON to a configured address, and sends
 * nothing when that address is empty.
 */
import { appVersion } from './appVersion'
import { getConfigValue } from './buildConfig'

/** Logs a screen view anonymously. */
export async function logScreenView(screenName: string): Promise<void> {
  const url = getConfigValue('ANALYTICS_URL')
  if (!url) return
  await fetch(url, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({
      event: 'screen_view',
      screen_name: screenName,
      screen_class: screenName,
      app_version: appVersion,
    }),
  })
}
