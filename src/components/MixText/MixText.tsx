import type { ColorValue } from 'react-native'
import { Link } from '@/components/Link/Link'
import { Text, type TextProps } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { openLink } from '@/core/platform/links'
import { splitMarked } from './splitMarked'

interface MixTextProps extends TextProps {
  children?: string
  /** The colour of marked segments. */
  mixTextColor?: ColorValue
  isBold?: boolean
  isDisabled?: boolean
}

const WEB_ADDRESS = /https?:\/\/\S+/

/** A text whose first web address is a link or which, without one, has marked segments. */
export function MixText({
  children = '',
  mixTextColor = COLORS.NEUTRAL100,
  isBold = false,
  isDisabled = false,
  ...rest
}: MixTextProps) {
  const text = String(children)
  // The pieces inside look like the whole; its lines are counted once.
  const { numberOfLines, ellipsizeMode, onLayout, onTextLayout, ...look } = rest
  const address = WEB_ADDRESS.exec(text)

  if (address) {
    const [url] = address
    return (
      <Text {...rest}>
        {text.slice(0, address.index)}
        <Link
          {...look}
          color={COLORS.INFO50}
          style={[look.style, { textDecorationLine: 'underline' }]}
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
      {splitMarked(text).map((piece, index) =>
        piece.isMarked ? (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: the pieces have no identity but their place
            key={index}
            {...look}
            bold={isBold || look.bold}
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
