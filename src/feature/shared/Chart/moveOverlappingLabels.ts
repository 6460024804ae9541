/** Returns the top positions of a column of labels after moving overlapping labels apart. */
export function moveOverlappingLabels(
  labelTops: readonly number[],
  minDistance: number,
  maxTop: number,
) {
  const newTops: number[] = []
  for (const top of labelTops)
    newTops.push(Math.max(top, (newTops.at(-1) ?? -minDistance) + minDistance))
  // If the last labels no longer fit at the bottom, move them up again.
  let lowestTop = maxTop
  for (let index = newTops.length - 1; index >= 0; index--) {
    newTops[index] = Math.min(newTops[index] ?? 0, lowestTop)
    lowestTop = (newTops[index] ?? 0) - minDistance
  }
  return newTops
}
