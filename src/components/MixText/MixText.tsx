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

/** A text whose first web address is a link. If it has none, the parts between `<b>` marks are highlighted. */
export function MixText({
  children = '',
  mixTextColor = COLORS.NEUTRAL100,
  isBold = false,
  isDisabled = false,
  ...rest
}: MixTextProps) {
  const text = String(children)
  // Only the outer text gets the line limit and the callbacks. The inner texts get all other props.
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
