/** Returns the web address of a picture. Returns undefined for a local file, which other devices cannot open. */
export const getPublicUrl = (pictureUri?: string | null) =>
  pictureUri?.startsWith('http') ? pictureUri : undefined
