import { appVersion } from './appVersion'
import { getConfigValue } from './buildConfig'

/** Counts a look at a screen. It carries nothing that tells who looked. */
export async function logScreenView(screenName: string): Promise<void> {
  const address = getConfigValue('ANALYTICS_URL')
  if (!address) return
  await fetch(address, {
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
