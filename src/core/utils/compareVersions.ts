const partsOf = (version: string) =>
  version.split('.').map((part) => Number.parseInt(part, 10) || 0)

/** Negative when the first version is the older one; "1.10.0" is newer than "1.9.0". */
export function compareVersions(first: string, second: string): number {
  const [left, right] = [partsOf(first), partsOf(second)]
  const length = Math.max(left.length, right.length)
  for (let index = 0; index < length; index++) {
    const difference = (left[index] ?? 0) - (right[index] ?? 0)
    if (difference !== 0) return difference
  }
  return 0
}
