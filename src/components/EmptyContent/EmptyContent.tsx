import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'

interface EmptyContentProps {
  picture: ImageSourcePropType
  width: number
  /** Defaults to the width, for a square picture. */
  height?: number
  text: string
  /** Rendered below the text, for example a button. */
  children?: ReactNode
}

/** A centred picture and text for a screen or a list without content. */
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
  // In a low window, the picture shrinks instead of the text.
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
