import type { LogStorage, StoredEntry } from './log'

/** Hundreds of records: four of these are as much as a phone gets through between two touches. */
const isLong = ({ entry }: StoredEntry) => String(entry).length > 5_000

/**
 * Hands over the entries at these positions, few enough at a time for the page to do other things in
 * between. Stops where one is missing and answers false, unless it is told to do `withoutMissing`: then
 * those are handed over as entries that the disk does not give.
 */
export async function readInPieces(
  storage: LogStorage,
  positions: readonly number[],
  take: (entry: StoredEntry) => void,
  withoutMissing = false,
) {
  let start = 0
  function readNext(count: number) {
    const piece = positions.slice(start, start + count)
    start += count
    const entries = readAll(storage, piece)
    // When an earlier piece has failed, nobody waits for this one.
    entries.catch(() => undefined)
    return { piece, entries }
  }

  // The disk goes on while entries are understood. It answers in two steps, so it is two pieces ahead.
  const ahead = [readNext(4), readNext(4)]
  for (let next = ahead.shift(); next && next.piece.length > 0; next = ahead.shift()) {
    const found = await next.entries
    const isComplete = found.length === next.piece.length
    if (!isComplete && !withoutMissing) return false
    const entries = isComplete ? found : fillGaps(next.piece, found)
    ahead.push(readNext(entries.some(isLong) ? 4 : 25))
    entries.forEach(take)
  }
  return true
}

const fillGaps = (positions: readonly number[], found: readonly StoredEntry[]) =>
  positions.map(
    (position) =>
      found.find((entry) => entry.position === position) ?? { position, entry: undefined },
  )

async function readAll(storage: LogStorage, positions: readonly number[]): Promise<StoredEntry[]> {
  const [first] = positions
  if (!first) return []
  try {
    return await storage.read(first, positions.at(-1) ?? first)
  } catch {
    // One entry that cannot be read must not lock the others away.
    const entries = positions.map((position) =>
      storage.read(position, position).catch(() => [{ position, entry: undefined }]),
    )
    const found = (await Promise.all(entries)).flat()
    // Unless it is the disk itself that gives no answer.
    await storage.positions()
    return found
  }
}
