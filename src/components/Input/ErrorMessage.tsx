import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/Text/Text'
import { SPACING } from '@/core/constants/deviceScale'

interface ErrorMessageProps {
  /** Links the message to its field for screen readers. See `getErrorProps`. */
  id: string
  /** An error text, or an element to render instead. */
  message: ReactNode
  /** The style of the field's frame, which determines the space for the message. */
  frameStyle?: StyleProp<ViewStyle>
}

/**
 * An error message below a field. It fills the field's bottom margin, so that a short message does not move
 * the content below.
 */
export function ErrorMessage({ id, message, frameStyle }: ErrorMessageProps) {
  const margin = StyleSheet.flatten(frameStyle)?.marginBottom ?? SPACING.SPACING_16
  const marginBottom = typeof margin === 'number' ? margin : 0

  return (
    <View nativeID={id} accessibilityRole="alert">
      {typeof message === 'string' ? (
        <Text
          danger
          accessibilityLiveRegion="polite"
          style={[styles.message, { marginTop: -marginBottom, minHeight: marginBottom }]}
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
