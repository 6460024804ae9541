export interface Photo {
  /** The URI of a temporary file. Delete it with `deletePhoto` after use. */
  uri: string
  /** The JPEG file, encoded as base64. */
  base64: string
}

/** The translated texts of the crop screen. */
export interface CropperTexts {
  title: string
  done: string
  cancel: string
}

/** The width and height of a cropped photo in pixels. Avatars are never shown larger. */
export const PHOTO_SIZE = 900

export const PHOTO_QUALITY = 0.8
