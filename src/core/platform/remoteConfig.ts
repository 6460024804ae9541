import { getConfigValue } from './buildConfig'

const DEFAULTS = {
  /** This version and all older ones are under maintenance. */
  app_version_maintenance: '1.0.0',
}

type RemoteKey = keyof typeof DEFAULTS

/**
 * Fetches a value from the JSON file at `REMOTE_CONFIG_URL`, which can change without a new build. The file is
 * fetched on every call and never cached. Rejects if it is not available.
 */
export async function fetchRemoteValue(key: RemoteKey): Promise<string> {
  const url = getConfigValue('REMOTE_CONFIG_URL')
  if (!url) return DEFAULTS[key]
  const response = await fetch(url, { cache: 'no-store' })
  if (!response.ok) throw new Error(`The remote configuration answered ${response.status}`)
  const values: Partial<Record<RemoteKey, unknown>> = await response.json()
  const value = values[key]
  return typeof value === 'string' ? value : DEFAULTS[key]
}
