import { Text } from 'react-native'
import { COLORS } from '@/core/constants/colors'
import { splitHashtags } from './splitHashtags'

/** A text with coloured hashtags. */
export function TextWithHashtags({ text }: { text: string }) {
  return splitHashtags(text).map(({ piece, isHashtag }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the pieces differ only by their position
    <Text key={index} style={isHashtag && { color: COLORS.INFO50 }}>
      {piece}
    </Text>
  ))
}
