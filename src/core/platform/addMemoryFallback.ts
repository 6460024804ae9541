export interface EntryStore {
  getItem: (key: string) => Promise<string | null>
  setItem: (key: string, value: string) => Promise<void>
  removeItem: (key: string) => Promise<void>
}

/**
 * Creates a store that saves entries to disk. If the disk is not available, it keeps them in memory until the
 * page closes.
 */
export function addMemoryFallback(
  disk: EntryStore,
  isDiskAvailable: () => Promise<boolean>,
): EntryStore {
  const entries = new Map<string, string>()
  const memory: EntryStore = {
    getItem: async (key) => entries.get(key) ?? null,
    setItem: async (key, value) => void entries.set(key, value),
    removeItem: async (key) => void entries.delete(key),
  }
  const getStore = async () => ((await isDiskAvailable()) ? disk : memory)

  return {
    getItem: async (key) => (await getStore()).getItem(key),
    setItem: async (key, value) => (await getStore()).setItem(key, value),
    removeItem: async (key) => (await getStore()).removeItem(key),
  }
}
