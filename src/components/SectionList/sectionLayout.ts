/** The height of every section header and every row, in pixels. */
export interface ListSizes {
  /** 0 if the list has no headers. */
  header: number
  row: number
}

/** Returns the position at which each section starts, and the position at which the last one ends. */
export function getSectionTops(rowCounts: readonly number[], { header, row }: ListSizes) {
  const tops = [0]
  let top = 0
  for (const rowCount of rowCounts) {
    top += header + rowCount * row
    tops.push(top)
  }
  return tops
}

/** Returns the index of the section at the position `y`. Uses a binary search. */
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
  index: number
  top: number
  height: number
  /** The rows to render are those from index `start` up to, but not including, `end`. */
  start: number
  end: number
}

/** Returns the sections that are visible between two scroll positions, and which of their rows to render. */
export function findVisibleSections(
  tops: readonly number[],
  { header, row }: ListSizes,
  visibleTop: number,
  visibleBottom: number,
): VisibleSection[] {
  const visible: VisibleSection[] = []
  for (let index = findSectionAt(tops, visibleTop); index < tops.length - 1; index++) {
    const top = tops[index] ?? 0
    if (top > visibleBottom) break
    const height = (tops[index + 1] ?? 0) - top
    const getRowAt = (y: number) => (y - top - header) / row
    visible.push({
      index,
      top,
      height,
      start: Math.max(0, Math.floor(getRowAt(visibleTop))),
      end: Math.min(Math.round((height - header) / row), Math.ceil(getRowAt(visibleBottom))),
    })
  }
  return visible
}
