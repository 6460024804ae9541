/** Returns the web address of a picture. Returns undefined for a local file, which other devices cannot open. */
export const getPublicUrl = (picture?: string | null) =>
  picture?.startsWith('http') ? picture : undefined
