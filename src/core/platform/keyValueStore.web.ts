/*
 * Keeps text entries in the browser's database, and exports these operations only through the
 * wrapper that adds the memory fallback.
 */
import { addMemoryFallback, type EntryStore } from './addMemoryFallback'
import { canStoreData, runInStore } from './browserDatabase'

const disk: EntryStore = {
  async getItem(key) {
    const value: unknown = await runInStore('entries', 'readonly', (store) => store.get(key))
    // A missing key yields undefined, which becomes null like any non-text value.
    return typeof value === 'string' ? value : null
  },
  async setItem(key, value) {
    await runInStore('entries', 'readwrite', (store) => store.put(value, key))
  },
  async removeItem(key) {
    await runInStore('entries', 'readwrite', (store) => store.delete(key))
  },
}

export const { getItem, setItem, removeItem } = addMemoryFallback(disk, canStoreData)
