import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'

interface EmptyContentProps {
  picture: ImageSourcePropType
  width: number
  /** Defaults to `width`. */
  height?: number
  text: string
  /** Appears below the text, for example a button. */
  children?: ReactNode
}

/** A picture and a text that replace a screen or a list without content. */
export const EmptyContent = ({
  picture,
  width,
  height = width,
  text,
  children,
}: EmptyContentProps) => (
  <View style={styles.center}>
    <Image source={picture} resizeMode="contain" style={[styles.picture, { width, height }]} />
    <Text type="body1" centered color={COLORS.NEUTRAL60}>
      {text}
    </Text>
    {children}
  </View>
)

const styles = StyleSheet.create({
  // If the window is too low, the picture becomes smaller, so that the text stays visible.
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
