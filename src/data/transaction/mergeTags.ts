type Tags = readonly string[]

/**
 * Applies the user's tag changes to the current tags, which may have changed in the meantime. Adds or removes only tags
 * that the user has added to or removed from one of the previous versions.
 */
export const mergeTags = (
  previousVersions: readonly Tags[],
  wantedTags: Tags,
  currentTags: Tags,
): string[] => [
  ...currentTags.filter(
    (tag) => wantedTags.includes(tag) || !previousVersions.some((tags) => tags.includes(tag)),
  ),
  ...wantedTags.filter(
    (tag) => !currentTags.includes(tag) && previousVersions.some((tags) => !tags.includes(tag)),
  ),
]
