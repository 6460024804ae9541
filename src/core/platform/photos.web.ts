import { type CropperTexts, PHOTO_QUALITY, PHOTO_SIZE, type Photo } from './photo'

function chooseFile(capture?: string): Promise<File> {
  return new Promise((resolve, reject) => {
    const input = document.createElement('input')
    input.type = 'file'
    input.accept = 'image/*'
    if (capture) input.setAttribute('capture', capture)
    input.onchange = () => {
      const file = input.files?.[0]
      if (file) resolve(file)
      else reject(new Error('No photo was chosen'))
    }
    input.oncancel = () => reject(new Error('No photo was chosen'))
    input.click()
  })
}

/** Crops a photo to the square in its middle, because browsers have no crop screen. */
async function cropMiddle(file: File): Promise<HTMLCanvasElement> {
  const bitmap = await createImageBitmap(file)
  const side = Math.min(bitmap.width, bitmap.height)
  const canvas = document.createElement('canvas')
  canvas.width = PHOTO_SIZE
  canvas.height = PHOTO_SIZE
  const context = canvas.getContext('2d')
  if (!context) throw new Error('This browser cannot draw the photo')
  // JPEG does not support transparency. Without a background, transparent areas would become black.
  context.fillStyle = 'white'
  context.fillRect(0, 0, PHOTO_SIZE, PHOTO_SIZE)
  const left = (bitmap.width - side) / 2
  const top = (bitmap.height - side) / 2
  context.drawImage(bitmap, left, top, side, side, 0, 0, PHOTO_SIZE, PHOTO_SIZE)
  bitmap.close()
  return canvas
}

async function pickPhoto(capture?: string): Promise<Photo> {
  const canvas = await cropMiddle(await chooseFile(capture))
  const uri = canvas.toDataURL('image/jpeg', PHOTO_QUALITY)
  return { uri, base64: uri.slice(uri.indexOf(',') + 1) }
}

export function pickPhotoFromGallery(_texts: CropperTexts): Promise<Photo> {
  return pickPhoto()
}

/** Opens the camera in a phone's browser. On a computer, the user selects a file instead. */
export function capturePhoto(_texts: CropperTexts): Promise<Photo> {
  return pickPhoto('user')
}

/** Does nothing, because the photo is a data URL and not a file. */
export async function deletePhoto(_uri: string): Promise<void> {}
