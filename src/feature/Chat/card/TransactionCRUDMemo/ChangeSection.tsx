/*
 * Frames the content of one change, with a bold title above it if one is given. The top border
 * separates sections that are stacked on each other.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'

interface ChangeSectionProps {
  title?: string
  /**
   * Changes only the background: `focused` follows `section` in the style list, so its colour
   * wins.
   */
  isFocus: boolean
  children: ReactNode
}

/** A box for one change of an edited transaction, such as its new tags. */
export const ChangeSection = ({ title, isFocus, children }: ChangeSectionProps) => (
  <View style={[styles.section, isFocus && styles.focused]}>
    {title && (
      <Text type="body3" bold>
        {title}
      </Text>
    )}
    {children}
  </View>
)

const styles = StyleSheet.create({
  section: {
    gap: SPACING.SPACING_8,
    paddingVertical: SPACING.SPACING_8,
    paddingHorizontal: SPACING.SPACING_16,
    borderTopWidth: 1,
    borderColor: COLORS.NEUTRAL10,
    backgroundColor: COLORS.NEUTRAL0,
  },
  focused: { backgroundColor: COLORS.PRIMARY10 },
})
