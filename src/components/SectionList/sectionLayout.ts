/** The heights of the headers and rows in a list. */
export interface ListSizes {
  /** 0 if the list has no headers. */
  header: number
  row: number
}

/** Returns the top of each section, followed by the end of the last one. */
export function getSectionTops(rowCounts: readonly number[], { header, row }: ListSizes) {
  const tops = [0]
  let top = 0
  for (const rowCount of rowCounts) {
    top += header + rowCount * row
    tops.push(top)
  }
  return tops
}

/** Returns the index of the last section that starts at or above `y`. */
function findSectionAt(tops: readonly number[], y: number) {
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
  /** The index of the section in the list. */
  index: number
  top: number
  height: number
  /** The index of the first row to render, and the index after the last one. */
  start: number
  end: number
}

/** Returns the sections between two positions in the list, with the rows to render. */
export function findVisibleSections(
  tops: readonly number[],
  { header, row }: ListSizes,
  from: number,
  to: number,
): VisibleSection[] {
  const visible: VisibleSection[] = []
  for (let index = findSectionAt(tops, from); index < tops.length - 1; index++) {
    const top = tops[index] ?? 0
    if (top > to) break
    const height = (tops[index + 1] ?? 0) - top
    const getRowAt = (y: number) => (y - top - header) / row
    visible.push({
      index,
      top,
      height,
      start: Math.max(0, Math.floor(getRowAt(from))),
      end: Math.min(Math.round((height - header) / row), Math.ceil(getRowAt(to))),
    })
  }
  return visible
}
