import { runInStore } from './browserDatabase'

interface Secret {
  nonce: Uint8Array<ArrayBuffer>
  sealed: ArrayBuffer
}

const KEY = 'secrets'
const ALGORITHM = { name: 'AES-GCM', length: 256 }

/** A page served without encryption gets no cryptography; its secrets last as long as the page. */
const pageMemory = new Map<string, string>()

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

export async function getItem(key: string): Promise<string | null> {
  if (!isSecureContext) return pageMemory.get(key) ?? null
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
}

export async function setItem(key: string, value: string): Promise<void> {
  if (!isSecureContext) {
    pageMemory.set(key, value)
    return
  }
  const nonce = crypto.getRandomValues(new Uint8Array(12))
  const sealed = await crypto.subtle.encrypt(
    { ...ALGORITHM, iv: nonce },
    await getKey(),
    new TextEncoder().encode(value),
  )
  const secret: Secret = { nonce, sealed }
  await runInStore('secrets', 'readwrite', (store) => store.put(secret, key))
}

export async function removeItem(key: string): Promise<void> {
  pageMemory.delete(key)
  await runInStore('secrets', 'readwrite', (store) => store.delete(key))
}
