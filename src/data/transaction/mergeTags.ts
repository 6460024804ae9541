type Tags = readonly string[]

/** What somebody has made of the tags that were `read`, over those that are there by now: others tag as well. */
export const mergeTags = (read: Tags, wanted: Tags, present: Tags): string[] => [
  ...present.filter((tag) => wanted.includes(tag) || !read.includes(tag)),
  ...wanted.filter((tag) => !read.includes(tag) && !present.includes(tag)),
]
