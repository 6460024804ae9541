type Tags = readonly string[]

/**
 * Applies the user's tag changes to the current tags, which may have changed in the meantime. Adds or removes only tags
 * that the user has added to or removed from one of the previous versions.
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
