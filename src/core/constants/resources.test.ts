import { join } from 'node:path'
import type { ImageSourcePropType } from 'react-native'
import sharp from 'sharp'
import { RESOURCES } from './resources'

const ROOT = join(__dirname, '..', '..', '..')

/** In tests a picture is a record of its path, which climbs to the root from a package's folder. */
const fileOf = (image: ImageSourcePropType) => {
  const { testUri = '' } = image as { testUri?: string }
  return join(ROOT, testUri.replace(/^(\.\.\/)+/, ''))
}

/** One flat colour, or nothing at all, is no picture. */
const draws = async (image: ImageSourcePropType) => {
  const pixels = await sharp(fileOf(image)).resize(16, 16, { fit: 'fill' }).raw().toBuffer()
  return new Set(pixels).size > 2
}

test.each(['ICON', 'BACKGROUND', 'COUNTRY'] as const)(
  'every picture of %s draws',
  async (group) => {
    const drawn = await Promise.all(
      Object.entries(RESOURCES[group]).map(async ([name, image]) => ({
        name,
        isDrawn: await draws(image).catch(() => false),
      })),
    )
    expect(drawn.filter(({ isDrawn }) => !isDrawn)).toEqual([])
  },
)
