import * as SecureStore from 'expo-secure-store'
import { getItem as getEntry, setItem as setEntry } from './keyValueStore'
import { randomUUID } from './randomId'

const INSTALLATION_KEY = '@INSTALLATION_ID'

let installationId: Promise<string> | undefined

async function readInstallationId(): Promise<string> {
  const existingId = await getEntry(INSTALLATION_KEY)
  if (existingId) return existingId
  const newId = randomUUID()
  await setEntry(INSTALLATION_KEY, newId)
  return newId
}

/**
 * Returns the options of the system's secure storage. They include a random id for each installation: iOS keeps
 * the secrets of a deleted app, and a new installation must not find the old login token.
 */
async function getSecureStoreOptions(): Promise<SecureStore.SecureStoreOptions> {
  installationId ??= readInstallationId()
  try {
    return {
      keychainService: await installationId,
      // A push message can start the app while the phone is locked. The app must be able to read its secrets
      // then.
      keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
    }
  } catch (error) {
    installationId = undefined
    throw error
  }
}

/** Replaces the characters of a key that the system's secure storage does not allow. */
function escapeKey(key: string): string {
  return key.replace(/[^A-Za-z0-9-]/g, (character) => `_${character.charCodeAt(0).toString(16)}.`)
}

export async function getItem(key: string): Promise<string | null> {
  return SecureStore.getItemAsync(escapeKey(key), await getSecureStoreOptions())
}

export async function setItem(key: string, value: string): Promise<void> {
  await SecureStore.setItemAsync(escapeKey(key), value, await getSecureStoreOptions())
}

export async function removeItem(key: string): Promise<void> {
  await SecureStore.deleteItemAsync(escapeKey(key), await getSecureStoreOptions())
}
