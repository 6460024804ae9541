import type { ReactNode } from 'react'
import {
  ImageBackground,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native'

export interface BackgroundProps {
  source: ImageSourcePropType
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A view on a picture that covers it. */
export function Background({ source, style, children }: BackgroundProps) {
  return (
    <ImageBackground
      source={source}
      resizeMode="cover"
      style={[styles.frame, style]}
      imageStyle={styles.picture}
    >
      {children}
    </ImageBackground>
  )
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // Without a size of its own a browser draws the picture in that of its file, over what is near.
  picture: { width: '100%', height: '100%' },
})
