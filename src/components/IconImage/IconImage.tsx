/*
 * Draws an image inside a square, scaled to fit whole and without changing its proportions.
 */
import { Image, type ImageSourcePropType } from 'react-native'

interface IconImageProps {
  source: ImageSourcePropType
  /** Width and height. */
  size: number
}

export function IconImage({ source, size }: IconImageProps) {
  return <Image source={source} resizeMode="contain" style={{ width: size, height: size }} />
}
