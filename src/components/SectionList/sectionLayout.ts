/** Rows of one height under headers of another. */
export interface ListSizes {
  /** 0 in a list without headers. */
  header: number
  row: number
}

/** Where each section begins, by the number of its rows, and the end of the last one. */
export function layOut(counts: readonly number[], { header, row }: ListSizes) {
  const tops = [0]
  let top = 0
  for (const count of counts) {
    top += header + count * row
    tops.push(top)
  }
  return tops
}

/** The place of the last number that is not above the given one. */
function findLast(tops: readonly number[], y: number) {
  let low = 0
  let high = tops.length - 1
  while (low < high) {
    const middle = Math.ceil((low + high) / 2)
    if ((tops[middle] ?? 0) <= y) low = middle
    else high = middle - 1
  }
  return low
}

export interface VisibleSection {
  /** The place of the section among all. */
  index: number
  top: number
  height: number
  /** The rows to draw: the first one, and the one after the last. */
  start: number
  end: number
}

/** What lies between two heights of the list, section by section. */
export function findVisible(
  tops: readonly number[],
  { header, row }: ListSizes,
  from: number,
  to: number,
): VisibleSection[] {
  const visible: VisibleSection[] = []
  for (let index = findLast(tops, from); index < tops.length - 1; index++) {
    const top = tops[index] ?? 0
    if (top > to) break
    const height = (tops[index + 1] ?? 0) - top
    const rowAt = (y: number) => (y - top - header) / row
    visible.push({
      index,
      top,
      height,
      start: Math.max(0, Math.floor(rowAt(from))),
      end: Math.min(Math.round((height - header) / row), Math.ceil(rowAt(to))),
    })
  }
  return visible
}
