import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/Text/Text'
import { SPACING } from '@/core/constants/deviceScale'

interface ErrorMessageProps {
  /** By which the field leads to it; see `tellError`. */
  id: string
  /** A text, or what the screen draws in its place. */
  message: ReactNode
  /** Of the frame, whose bottom margin the message fills. */
  frameStyle?: StyleProp<ViewStyle>
}

/** Stands in the margin below the frame: only a message of two lines moves what follows. */
export function ErrorMessage({ id, message, frameStyle }: ErrorMessageProps) {
  const margin = StyleSheet.flatten(frameStyle)?.marginBottom ?? SPACING.SPACING_16
  const room = typeof margin === 'number' ? margin : 0

  return (
    <View nativeID={id} accessibilityRole="alert">
      {typeof message === 'string' ? (
        <Text
          danger
          accessibilityLiveRegion="polite"
          style={[styles.message, { marginTop: -room, minHeight: room }]}
        >
          {message}
        </Text>
      ) : (
        message
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  message: { paddingTop: SPACING.SPACING_2 },
})
