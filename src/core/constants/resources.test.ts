import { join } from 'node:path'
import type { ImageSourcePropType } from 'react-native'
import sharp from 'sharp'
import { RESOURCES } from './resources'

const ROOT = join(__dirname, '..', '..', '..')

/** Returns the path of an image file. Jest replaces each image with its path, but with "../" segments in front. */
const toFilePath = (image: ImageSourcePropType) => {
  const { testUri = '' } = image as { testUri?: string }
  return join(ROOT, testUri.replace(/^(\.\.\/)+/, ''))
}

/** Whether an image has more than one colour. A blank image does not. */
const hasContent = async (image: ImageSourcePropType) => {
  const pixels = await sharp(toFilePath(image)).resize(16, 16, { fit: 'fill' }).raw().toBuffer()
  return new Set(pixels).size > 2
}

test.each(['ICON', 'BACKGROUND', 'COUNTRY'] as const)(
  'no image of %s is missing or blank',
  async (group) => {
    const images = await Promise.all(
      Object.entries(RESOURCES[group]).map(async ([name, image]) => ({
        name,
        isVisible: await hasContent(image).catch(() => false),
      })),
    )
    expect(images.filter(({ isVisible }) => !isVisible)).toEqual([])
  },
)
