import { Text, type TextProps } from '@/components/Text/Text'
import { pressKeys } from '@/components/Touchable/pressKeys'

/** A link inside a text. For a link on its own line, use a `Touchable` with the role "link". */
export const Link = (props: TextProps) => (
  <Text {...pressKeys} {...props} accessibilityRole="link" />
)
