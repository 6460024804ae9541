type Tags = readonly string[]

/**
 * Applies the user's changes of a transaction's tags to its current tags, which may have changed in the meantime. The
 * changes are found by comparing the wanted tags with the versions that the user has seen.
 */
export const mergeTags = (
  previousVersions: readonly Tags[],
  wanted: Tags,
  current: Tags,
): string[] => [
  ...current.filter(
    (tag) => wanted.includes(tag) || !previousVersions.some((tags) => tags.includes(tag)),
  ),
  ...wanted.filter(
    (tag) => !current.includes(tag) && previousVersions.some((tags) => !tags.includes(tag)),
  ),
]
