import { getConfigValue } from './buildConfig'

const DEFAULTS = {
  /** Installed versions up to and including this one are under maintenance. */
  app_version_maintenance: '1.0.0',
}

type RemoteKey = keyof typeof DEFAULTS

/**
 * Reads a value that can be changed without a new build, from the JSON document at
 * `REMOTE_CONFIG_URL`. It is fetched anew each time; a failure is the caller's to handle.
 */
export async function fetchRemoteValue(key: RemoteKey): Promise<string> {
  const address = getConfigValue('REMOTE_CONFIG_URL')
  if (!address) return DEFAULTS[key]
  const answer = await fetch(address, { cache: 'no-store' })
  if (!answer.ok) throw new Error(`The remote configuration answered ${answer.status}`)
  const values: Partial<Record<RemoteKey, unknown>> = await answer.json()
  const value = values[key]
  return typeof value === 'string' ? value : DEFAULTS[key]
}
