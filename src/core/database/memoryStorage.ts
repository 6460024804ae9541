import type { LogEntry, LogStorage } from './log'

/** As text, like on a disk: the database puts its own copy of the records right where it is. */
let log: string[] = []

/** Keeps the log for as long as the page is open, where the browser gives it no place. */
export async function openMemoryStorage(): Promise<LogStorage> {
  return {
    read: async () => log.map((entry): LogEntry => JSON.parse(entry)),
    async append(entry) {
      if (entry.startsAnew) log = []
      log.push(JSON.stringify(entry))
    },
    close: async () => undefined,
  }
}
