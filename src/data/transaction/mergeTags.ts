type Tags = readonly string[]

/**
 * What somebody has made of tags that were `known`, over those that are there by now: others tag as well. Of a
 * change that was never answered, both what was read and what was tried are known.
 */
export const mergeTags = (known: readonly Tags[], wanted: Tags, present: Tags): string[] => [
  ...present.filter((tag) => wanted.includes(tag) || !known.some((tags) => tags.includes(tag))),
  ...wanted.filter((tag) => !present.includes(tag) && known.some((tags) => !tags.includes(tag))),
]
