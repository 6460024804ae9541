/*
 * Shows a picture, a gray text and optional extra content in a centered column. It does not check
 * any list itself, so the caller decides when to render it.
 */
import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize, RESOURCES, SPACING } from '@/core/constants'

interface EmptyPinListProps {
  text: string
  /** Explains how to add pins. */
  children?: ReactNode
}

/** Shown if a list of pins is empty. */
export const EmptyPinList = ({ text, children }: EmptyPinListProps) => (
  <View style={styles.empty}>
    <Image source={RESOURCES.ICON.EMPTY_STATE} resizeMode="contain" style={styles.picture} />
    <Text type="body3" centered color={COLORS.NEUTRAL60}>
      {text}
    </Text>
    {children}
  </View>
)

/**
 * The full width lets the content center within the parent, and the picture's fixed square works
 * with the contain mode to show the whole image undistorted.
 */
const styles = StyleSheet.create({
  empty: {
    alignItems: 'center',
    gap: SPACING.SPACING_8,
    width: '100%',
    padding: SPACING.SPACING_16,
  },
  picture: { width: normalize(96), height: normalize(96) },
})
