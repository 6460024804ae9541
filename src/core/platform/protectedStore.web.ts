import { keepsData, runInStore } from './browserDatabase'
import { type EntryStore, onDiskOrInMemory } from './onDiskOrInMemory'

interface Secret {
  nonce: Uint8Array<ArrayBuffer>
  sealed: ArrayBuffer
}

const KEY = 'secrets'
const ALGORITHM = { name: 'AES-GCM', length: 256 }

function readKey(): Promise<CryptoKey | undefined> {
  return runInStore('keys', 'readonly', (store) => store.get(KEY))
}

/** The browser keeps the key and uses it for this site, but gives its bytes to nobody. */
async function getKey(): Promise<CryptoKey> {
  const known = await readKey()
  if (known) return known
  const fresh = await crypto.subtle.generateKey(ALGORITHM, false, ['encrypt', 'decrypt'])
  try {
    await runInStore('keys', 'readwrite', (store) => store.add(fresh, KEY))
    return fresh
  } catch (error) {
    // Another tab was quicker, and both must use one key.
    const theirs = await readKey()
    if (theirs) return theirs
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

/** A page that is served without encryption gets no cryptography, and writes no secret in the clear. */
const canSeal = async () => isSecureContext && keepsData()

export const { getItem, setItem, removeItem } = onDiskOrInMemory(disk, canSeal)
