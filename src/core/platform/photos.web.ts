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

/** Takes the middle of the photo: a page has no cropper of the system's. */
async function cropMiddle(file: File): Promise<HTMLCanvasElement> {
  const picture = await createImageBitmap(file)
  const side = Math.min(picture.width, picture.height)
  const canvas = document.createElement('canvas')
  canvas.width = PHOTO_SIZE
  canvas.height = PHOTO_SIZE
  const context = canvas.getContext('2d')
  if (!context) throw new Error('This browser cannot draw the photo')
  // A JPEG has no transparency, and what is left open turns black.
  context.fillStyle = 'white'
  context.fillRect(0, 0, PHOTO_SIZE, PHOTO_SIZE)
  const left = (picture.width - side) / 2
  const top = (picture.height - side) / 2
  context.drawImage(picture, left, top, side, side, 0, 0, PHOTO_SIZE, PHOTO_SIZE)
  picture.close()
  return canvas
}

async function pick(capture?: string): Promise<Photo> {
  const canvas = await cropMiddle(await chooseFile(capture))
  const uri = canvas.toDataURL('image/jpeg', PHOTO_QUALITY)
  return { uri, base64: uri.slice(uri.indexOf(',') + 1) }
}

export function pickFromGallery(_texts: CropperTexts): Promise<Photo> {
  return pick()
}

/** A phone's browser opens the camera; on a computer the user chooses a file. */
export function pickFromCamera(_texts: CropperTexts): Promise<Photo> {
  return pick('user')
}

/** The photo is its own address here, and leaves no file behind. */
export async function deletePhoto(_uri: string): Promise<void> {}
