/** Moves overlapping labels in a column apart and returns their new top positions. */
export function separateLabels(tops: readonly number[], distance: number, bottom: number) {
  const newTops: number[] = []
  for (const top of tops) newTops.push(Math.max(top, (newTops.at(-1) ?? -distance) + distance))
  // Move labels up again if they do not fit at the bottom.
  let maxTop = bottom
  for (let index = newTops.length - 1; index >= 0; index--) {
    newTops[index] = Math.min(newTops[index] ?? 0, maxTop)
    maxTop = (newTops[index] ?? 0) - distance
  }
  return newTops
}
