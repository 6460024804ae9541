import { Text, type TextProps } from '@/components/Text/Text'
import { pressKeys } from '@/components/Touchable/pressKeys'

/** Words in a text that lead somewhere. A whole line that does is a `Touchable` with the role "link". */
export const Link = (props: TextProps) => (
  <Text {...pressKeys} {...props} accessibilityRole="link" />
)
