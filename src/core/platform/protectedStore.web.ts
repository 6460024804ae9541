import { addMemoryFallback, type EntryStore } from './addMemoryFallback'
import { canStoreData, runInStore } from './browserDatabase'

interface Secret {
  nonce: Uint8Array<ArrayBuffer>
  sealed: ArrayBuffer
}

const KEY = 'secrets'
const ALGORITHM = { name: 'AES-GCM', length: 256 }

function readKey(): Promise<CryptoKey | undefined> {
  return runInStore('keys', 'readonly', (store) => store.get(KEY))
}

/**
 * Returns the encryption key, and creates it on first use. The key is not extractable, so no script can read
 * its bytes.
 */
async function getKey(): Promise<CryptoKey> {
  const existingKey = await readKey()
  if (existingKey) return existingKey
  const newKey = await crypto.subtle.generateKey(ALGORITHM, false, ['encrypt', 'decrypt'])
  try {
    await runInStore('keys', 'readwrite', (store) => store.add(newKey, KEY))
    return newKey
  } catch (error) {
    // Another tab has created a key in the meantime. Both tabs must use the same one.
    const otherKey = await readKey()
    if (otherKey) return otherKey
    throw error
  }
}

const disk: EntryStore = {
  async getItem(key) {
    const secret: Secret | undefined = await runInStore('secrets', 'readonly', (store) =>
      store.get(key),
    )
    if (!secret) return null
    const plain = await crypto.subtle.decrypt(
      { ...ALGORITHM, iv: secret.nonce },
      await getKey(),
      secret.sealed,
    )
    return new TextDecoder().decode(plain)
  },
  async setItem(key, value) {
    const nonce = crypto.getRandomValues(new Uint8Array(12))
    const text = new TextEncoder().encode(value)
    const secret: Secret = {
      nonce,
      sealed: await crypto.subtle.encrypt({ ...ALGORITHM, iv: nonce }, await getKey(), text),
    }
    await runInStore('secrets', 'readwrite', (store) => store.put(secret, key))
  },
  async removeItem(key) {
    await runInStore('secrets', 'readwrite', (store) => store.delete(key))
  },
}

/**
 * Whether the browser can encrypt and store secrets. Encryption requires HTTPS. Without it, secrets stay in
 * memory.
 */
const canEncrypt = async () => isSecureContext && canStoreData()

export const { getItem, setItem, removeItem } = addMemoryFallback(disk, canEncrypt)
