import type { ReactNode } from 'react'
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'

interface BackgroundProps {
  source: ImageSourcePropType
  style?: StyleProp<ViewStyle>
  /** What is taller than the view is cut off below. */
  pictureHeight?: ImageStyle['height']
  children?: ReactNode
}

/** A view on a picture that covers it. */
export function Background({ source, style, pictureHeight = '100%', children }: BackgroundProps) {
  return (
    <View style={[styles.frame, style]}>
      <Image
        source={source}
        resizeMode="cover"
        // Without a size of its own a browser draws the picture in that of its file, over what is near.
        style={[StyleSheet.absoluteFill, styles.picture, { height: pictureHeight }]}
      />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  picture: { width: '100%' },
})
