const parseVersion = (version: string) =>
  version.split('.').map((part) => Number.parseInt(part, 10) || 0)

/** Compares two versions such as "1.2.10". Returns a negative number if the first version is older. */
export function compareVersions(first: string, second: string): number {
  const [left, right] = [parseVersion(first), parseVersion(second)]
  const length = Math.max(left.length, right.length)
  for (let index = 0; index < length; index++) {
    const difference = (left[index] ?? 0) - (right[index] ?? 0)
    if (difference !== 0) return difference
  }
  return 0
}
