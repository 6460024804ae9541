import type { ImageSourcePropType } from 'react-native'

/** Adds types to a table of images, because `require` returns `any`. */
export const defineImages = <Name extends string>(
  images: Record<Name, ImageSourcePropType>,
): Readonly<Record<Name, ImageSourcePropType>> => images
