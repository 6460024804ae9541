import { Text } from 'react-native'
import { COLORS } from '@/core/constants/colors'
import { splitHashtags } from './splitHashtags'

/** A text as typed, with its hashtags in colour. */
export function Hashtags({ text }: { text: string }) {
  return splitHashtags(text).map(({ piece, isHashtag }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the pieces have no identity but their place
    <Text key={index} style={isHashtag && { color: COLORS.INFO50 }}>
      {piece}
    </Text>
  ))
}
