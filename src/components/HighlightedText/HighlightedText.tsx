import { Text as Piece } from 'react-native'
import { Text, type TextProps } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { splitHighlights } from './splitHighlights'

interface HighlightedTextProps extends Omit<TextProps, 'children'> {
  text: string
  /** All letters that occur in this search text are highlighted. */
  searchWords?: string
}

export function HighlightedText({ text, searchWords, ...rest }: HighlightedTextProps) {
  return (
    <Text {...rest}>
      {searchWords
        ? splitHighlights(text, searchWords).map(({ piece, isFound }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the pieces differ only by their position
            <Piece key={index} style={isFound && { color: COLORS.PRIMARY80 }}>
              {piece}
            </Piece>
          ))
        : text}
    </Text>
  )
}
