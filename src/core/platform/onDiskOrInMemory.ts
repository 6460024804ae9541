export interface EntryStore {
  getItem: (key: string) => Promise<string | null>
  setItem: (key: string, value: string) => Promise<void>
  removeItem: (key: string) => Promise<void>
}

/** Puts entries on the disk if this page may, otherwise in a memory that lasts as long as the page. */
export function onDiskOrInMemory(disk: EntryStore, hasDisk: () => Promise<boolean>): EntryStore {
  const entries = new Map<string, string>()
  const memory: EntryStore = {
    getItem: async (key) => entries.get(key) ?? null,
    setItem: async (key, value) => void entries.set(key, value),
    removeItem: async (key) => void entries.delete(key),
  }
  const choose = async () => ((await hasDisk()) ? disk : memory)

  return {
    getItem: async (key) => (await choose()).getItem(key),
    setItem: async (key, value) => (await choose()).setItem(key, value),
    removeItem: async (key) => (await choose()).removeItem(key),
  }
}
