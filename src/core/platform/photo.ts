export interface Photo {
  /** A file of our own, to be deleted once the photo is no longer needed. */
  uri: string
  /** The file's content, a JPEG, in Base64. */
  base64: string
}

/** What the cropper says, in the user's language. */
export interface CropperTexts {
  title: string
  done: string
  cancel: string
}

/** Pictures of people are shown in circles of at most this many pixels. */
export const PHOTO_SIZE = 900

export const PHOTO_QUALITY = 0.8
