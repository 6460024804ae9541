import type { ReactNode } from 'react'
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'

interface BackgroundProps {
  source: ImageSourcePropType
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A view on a picture that covers it. */
export function Background({ source, style, children }: BackgroundProps) {
  return (
    <View style={[styles.frame, style]}>
      <Image source={source} resizeMode="cover" style={[StyleSheet.absoluteFill, styles.picture]} />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // Without a size of its own a browser draws the picture in that of its file, over what is near.
  picture: { width: '100%', height: '100%' },
})
