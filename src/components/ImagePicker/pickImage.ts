import { capturePhoto, pickPhotoFromGallery } from '@/core/platform/photos'
import TranslateService from '@/core/translation/TranslateService'
import { checkCamera, checkPhoto } from './checkAccess'

export interface PickedImage {
  /** The file URI of the cropped picture. */
  thumbnailUri: string
  imgBase64: string
}

const SOURCES = {
  gallery: { isAllowed: checkPhoto, pick: pickPhotoFromGallery },
  camera: { isAllowed: checkCamera, pick: capturePhoto },
}

export type ImageSource = keyof typeof SOURCES

/**
 * Lets the user take or choose a picture. Returns undefined if the user cancels, access is refused or an
 * error occurs.
 */
export async function pickImage(source: ImageSource): Promise<PickedImage | undefined> {
  const { isAllowed, pick } = SOURCES[source]
  if (!(await isAllowed())) return undefined
  const { translate } = TranslateService
  try {
    const { uri, base64 } = await pick({
      title: translate('imagePicker.editAvatar'),
      done: translate('imagePicker.done'),
      cancel: translate('imagePicker.cancel'),
    })
    return { thumbnailUri: uri, imgBase64: base64 }
  } catch {
    return undefined
  }
}
