import { runInStore } from './browserDatabase'

export async function getItem(key: string): Promise<string | null> {
  const value: unknown = await runInStore('entries', 'readonly', (store) => store.get(key))
  return typeof value === 'string' ? value : null
}

export async function setItem(key: string, value: string): Promise<void> {
  await runInStore('entries', 'readwrite', (store) => store.put(value, key))
}

export async function removeItem(key: string): Promise<void> {
  await runInStore('entries', 'readwrite', (store) => store.delete(key))
}
