/*
 * Stacks an optional main heading over a description in a muted colour and shows both texts as
 * they are passed in. Without a heading, only the description remains, and it keeps its own
 * margins.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'

interface GreetingProps {
  heading?: string
  description: string
  /**
   * Applied after the block's own style, so a caller can override the default top margin.
   */
  style?: StyleProp<ViewStyle>
}

/** The heading and the description at the top of the sign-in and sign-up screens. */
export function Greeting({ heading, description, style }: GreetingProps) {
  return (
    <View style={[styles.block, style]}>
      {heading && (
        <Text type="h1" accessibilityRole="header">
          {heading}
        </Text>
      )}
      <Text type="body0" color={COLORS.NEUTRAL60} style={styles.description}>
        {description}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { marginTop: SPACING.SPACING_16 },
  description: { marginTop: SPACING.SPACING_8, marginBottom: SPACING.SPACING_24 },
})
