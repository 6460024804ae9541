import type { Image, Options } from 'react-native-image-crop-picker'
import { type CropperTexts, PHOTO_QUALITY, PHOTO_SIZE, type Photo } from './photo'

/** Loads the library on demand, because importing it throws in builds without its native module. */
function getPicker(): typeof import('react-native-image-crop-picker') {
  return require('react-native-image-crop-picker')
}

function getOptions(texts: CropperTexts): Options {
  return {
    mediaType: 'photo',
    includeBase64: true,
    forceJpg: true,
    compressImageQuality: PHOTO_QUALITY,
    cropping: true,
    width: PHOTO_SIZE,
    height: PHOTO_SIZE,
    cropperCircleOverlay: true,
    showCropFrame: false,
    showCropGuidelines: false,
    cropperToolbarTitle: texts.title,
    cropperChooseText: texts.done,
    cropperCancelText: texts.cancel,
  }
}

function toPhoto({ path, data }: Image): Photo {
  if (!data) throw new Error('The photo came without its content')
  return { uri: path, base64: data }
}

/** Lets the user select and crop a photo. Rejects if the user cancels. */
export async function pickPhotoFromGallery(texts: CropperTexts): Promise<Photo> {
  return toPhoto(await getPicker().openPicker(getOptions(texts)))
}

/** Lets the user take and crop a photo. Rejects if the user cancels. */
export async function capturePhoto(texts: CropperTexts): Promise<Photo> {
  return toPhoto(await getPicker().openCamera(getOptions(texts)))
}

export async function deletePhoto(uri: string): Promise<void> {
  await getPicker().cleanSingle(uri)
}
