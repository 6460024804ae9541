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
  /** If the picture is taller than the view, its lower part is cut off. */
  pictureHeight?: ImageStyle['height']
  children?: ReactNode
}

/** A view with a background picture. */
export function Background({ source, style, pictureHeight = '100%', children }: BackgroundProps) {
  return (
    <View style={[styles.frame, style]}>
      <Image
        source={source}
        resizeMode="cover"
        // Without an explicit size, browsers draw the picture in its original size, over other elements.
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
