import type { ColorValue } from 'react-native'
import { Link } from '@/components/Link/Link'
import { Text, type TextProps } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { openLink } from '@/core/platform/links'
import { splitMarkedText } from './splitMarkedText'

interface MixTextProps extends TextProps {
  children?: string
  /** The colour of marked segments. */
  mixTextColor?: ColorValue
  isBold?: boolean
  isDisabled?: boolean
}

const WEB_ADDRESS = /https?:\/\/\S+/

/** A text with a link for its first web address. Without an address, its marked segments are highlighted. */
export function MixText({
  children = '',
  mixTextColor = COLORS.NEUTRAL100,
  isBold = false,
  isDisabled = false,
  ...rest
}: MixTextProps) {
  const text = String(children)
  // The inner texts get the same style. The line limit and the callbacks apply only to the whole text.
  const { numberOfLines, ellipsizeMode, onLayout, onTextLayout, ...textProps } = rest
  const address = WEB_ADDRESS.exec(text)

  if (address) {
    const [url] = address
    return (
      <Text {...rest}>
        {text.slice(0, address.index)}
        <Link
          {...textProps}
          color={COLORS.INFO50}
          style={[textProps.style, { textDecorationLine: 'underline' }]}
          onPress={() => openLink(url)}
        >
          {url}
        </Link>
        {text.slice(address.index + url.length)}
      </Text>
    )
  }

  return (
    <Text {...rest}>
      {splitMarkedText(text).map((piece, index) =>
        piece.isMarked ? (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: the pieces differ only by their position
            key={index}
            {...textProps}
            bold={isBold || textProps.bold}
            color={isDisabled ? COLORS.NEUTRAL50 : mixTextColor}
          >
            {piece.text}
          </Text>
        ) : (
          piece.text
        ),
      )}
    </Text>
  )
}
