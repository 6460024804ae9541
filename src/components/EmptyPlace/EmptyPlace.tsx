import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'

interface EmptyPlaceProps {
  picture: ImageSourcePropType
  width: number
  /** That of a square picture follows from its width. */
  height?: number
  text: string
  /** A way out. */
  children?: ReactNode
}

/** A picture and a sentence in the middle of a place that has nothing to show. */
export const EmptyPlace = ({ picture, width, height = width, text, children }: EmptyPlaceProps) => (
  <View style={styles.center}>
    <Image source={picture} resizeMode="contain" style={[styles.picture, { width, height }]} />
    <Text type="body1" centered color={COLORS.NEUTRAL60}>
      {text}
    </Text>
    {children}
  </View>
)

const styles = StyleSheet.create({
  // In a low place it is the picture that makes room.
  picture: { flexShrink: 1 },
  center: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACING_12,
    paddingVertical: SPACING.SPACING_8,
    paddingHorizontal: SPACING.SPACING_24,
  },
})
