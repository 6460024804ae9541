import { Text, type TextProps } from '@/components/Text/Text'
import { pressKeyProps } from '@/components/Touchable/pressKeyProps'

/** A link inside a text. For a link on a separate line, use a `Touchable` with the role "link". */
export const Link = (props: TextProps) => (
  <Text {...pressKeyProps} {...props} accessibilityRole="link" />
)
