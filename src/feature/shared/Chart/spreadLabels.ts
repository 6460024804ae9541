/** Moves labels of one column apart that would cover each other, as little as it takes, top first. */
export function spreadLabels(tops: readonly number[], distance: number, bottom: number) {
  const moved: number[] = []
  for (const top of tops) moved.push(Math.max(top, (moved.at(-1) ?? -distance) + distance))
  // Whatever was pushed out below pushes the others back up.
  let limit = bottom
  for (let index = moved.length - 1; index >= 0; index--) {
    moved[index] = Math.min(moved[index] ?? 0, limit)
    limit = (moved[index] ?? 0) - distance
  }
  return moved
}
