import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/Text/Text'
import { SPACING } from '@/core/constants/deviceScale'

interface ErrorMessageProps {
  /** The field refers to the message by this ID. See `getErrorProps`. */
  id: string
  /** A string, or an element to render instead. */
  message: ReactNode
  /** The style of the field's frame. The message fills its bottom margin. */
  frameStyle?: StyleProp<ViewStyle>
}

/** Fills the margin below the field's frame, so that a message of one line does not move the content below. */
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
