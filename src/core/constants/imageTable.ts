import type { ImageSourcePropType } from 'react-native'

/** Gives a table of required pictures, which the compiler knows nothing about, its type. */
export const imageTable = <Name extends string>(
  images: Record<Name, ImageSourcePropType>,
): Readonly<Record<Name, ImageSourcePropType>> => images
