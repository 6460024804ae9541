import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Text } from '@/components/Text/Text'
import { SPACING } from '@/core/constants/deviceScale'

interface ErrorMessageProps {
  text: string
  /** Of the frame, whose bottom margin the message fills. */
  frameStyle?: StyleProp<ViewStyle>
}

/** Stands in the margin below the frame: only a message of two lines moves what follows. */
export function ErrorMessage({ text, frameStyle }: ErrorMessageProps) {
  const margin = StyleSheet.flatten(frameStyle)?.marginBottom ?? SPACING.SPACING_16
  const room = typeof margin === 'number' ? margin : 0

  return (
    <Text
      danger
      accessibilityLiveRegion="polite"
      style={[styles.message, { marginTop: -room, minHeight: room }]}
    >
      {text}
    </Text>
  )
}

const styles = StyleSheet.create({
  message: { paddingTop: SPACING.SPACING_2 },
})
