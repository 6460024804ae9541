import type { LogStorage, StoredEntry } from './logStorage'

let log: StoredEntry[] = []

/** Keeps the log in memory until the page closes. Used in browsers that cannot store data. */
export async function openMemoryStorage(): Promise<LogStorage> {
  return {
    getPositions: async () => log.map(({ position }) => position),
    read: async (first, last) =>
      log.filter(({ position }) => position >= first && position <= last),
    async append(last, entries) {
      const added = Array.from(entries, (entry, index) => ({ position: last + 1 + index, entry }))
      log = [...log, ...added]
      return last + added.length
    },
    async remove(first, last) {
      log = log.filter(({ position }) => position < first || position > last)
    },
    close: async () => undefined,
  }
}
