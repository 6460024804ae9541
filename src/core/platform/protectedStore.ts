import * as SecureStore from 'expo-secure-store'
import { getItem as getEntry, setItem as setEntry } from './keyValueStore'
import { randomUUID } from './randomId'

const INSTALLATION = '@INSTALLATION_ID'

let installation: Promise<string> | undefined

async function readInstallation(): Promise<string> {
  const known = await getEntry(INSTALLATION)
  if (known) return known
  const fresh = randomUUID()
  await setEntry(INSTALLATION, fresh)
  return fresh
}

/**
 * iOS keeps an app's secrets after the app was deleted. Filing them under the installation spares
 * the next one a login token of the past.
 */
async function secretOptions(): Promise<SecureStore.SecureStoreOptions> {
  installation ??= readInstallation()
  try {
    return {
      keychainService: await installation,
      // Push messages wake the app while the phone is locked.
      keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
    }
  } catch (error) {
    installation = undefined
    throw error
  }
}

/** The system's storage takes only some characters in a key; the others become their code. */
function safeKey(key: string): string {
  return key.replace(/[^A-Za-z0-9-]/g, (character) => `_${character.charCodeAt(0).toString(16)}.`)
}

export async function getItem(key: string): Promise<string | null> {
  return SecureStore.getItemAsync(safeKey(key), await secretOptions())
}

export async function setItem(key: string, value: string): Promise<void> {
  await SecureStore.setItemAsync(safeKey(key), value, await secretOptions())
}

export async function removeItem(key: string): Promise<void> {
  await SecureStore.deleteItemAsync(safeKey(key), await secretOptions())
}
