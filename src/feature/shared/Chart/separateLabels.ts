/** Returns the top positions of a column of labels after moving overlapping labels apart. */
export function separateLabels(tops: readonly number[], distance: number, bottom: number) {
  const newTops: number[] = []
  for (const top of tops) newTops.push(Math.max(top, (newTops.at(-1) ?? -distance) + distance))
  // If the last labels no longer fit at the bottom, move them up again.
  let maxTop = bottom
  for (let index = newTops.length - 1; index >= 0; index--) {
    newTops[index] = Math.min(newTops[index] ?? 0, maxTop)
    maxTop = (newTops[index] ?? 0) - distance
  }
  return newTops
}
