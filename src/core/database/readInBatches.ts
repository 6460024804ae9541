import type { LogStorage, StoredEntry } from './logStorage'

/**
 * Whether an entry contains many records. Long entries are read in smaller batches, so that phones keep
 * responding to touches.
 */
const isLong = ({ entry }: StoredEntry) => String(entry).length > 5_000

/**
 * Reads the entries at the given positions in small batches, so that the app stays responsive. Stops and
 * returns false if an entry is missing. With `allowMissing`, it passes undefined for the missing entry and
 * continues.
 */
export async function readInBatches(
  storage: LogStorage,
  positions: readonly number[],
  onEntry: (entry: StoredEntry) => void,
  allowMissing = false,
) {
  let start = 0
  function readNext(count: number) {
    const batch = positions.slice(start, start + count)
    start += count
    const entries = readBatch(storage, batch)
    // If an earlier batch fails, nothing awaits this one, and its error would be reported as unhandled.
    entries.catch(() => undefined)
    return { batch, entries }
  }

  // Request two batches ahead, so that the disk keeps reading while entries are processed.
  const ahead = [readNext(4), readNext(4)]
  for (let next = ahead.shift(); next && next.batch.length > 0; next = ahead.shift()) {
    const found = await next.entries
    const isComplete = found.length === next.batch.length
    if (!isComplete && !allowMissing) return false
    const entries = isComplete ? found : fillGaps(next.batch, found)
    ahead.push(readNext(entries.some(isLong) ? 4 : 25))
    entries.forEach(onEntry)
  }
  return true
}

const fillGaps = (positions: readonly number[], found: readonly StoredEntry[]) =>
  positions.map(
    (position) =>
      found.find((entry) => entry.position === position) ?? { position, entry: undefined },
  )

async function readBatch(
  storage: LogStorage,
  positions: readonly number[],
): Promise<StoredEntry[]> {
  const [first] = positions
  if (!first) return []
  try {
    return await storage.read(first, positions.at(-1) ?? first)
  } catch {
    // Read the entries one by one, so that a single unreadable entry does not hide the others.
    const entries = positions.map((position) =>
      storage.read(position, position).catch(() => [{ position, entry: undefined }]),
    )
    const found = (await Promise.all(entries)).flat()
    // Throws if the disk does not respond at all. Otherwise every entry would count as missing.
    await storage.getPositions()
    return found
  }
}
