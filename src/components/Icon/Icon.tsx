import { type ColorValue, Text, type TextProps } from 'react-native'
import { COLORS } from '@/core/constants/colors'
import { SCALEWIDTH } from '@/core/constants/deviceScale'
import { ICON_GLYPHS, type IconName } from '@/core/constants/iconNames'

export interface IconProps extends TextProps {
  name: IconName
  size?: number
  color?: ColorValue
}

/** An icon from the icon font. Screen readers skip it unless it has an `accessibilityLabel`. */
export function Icon({
  name,
  size = SCALEWIDTH(4),
  color = COLORS.NEUTRAL60,
  style,
  ...rest
}: IconProps) {
  // Saved records can contain unknown icon names. In that case, the icon is an empty space.
  const codePoint: number | undefined = ICON_GLYPHS[name]

  return (
    <Text
      aria-hidden={rest.accessibilityLabel == null}
      {...rest}
      allowFontScaling={false}
      selectable={false}
      style={[
        { fontFamily: 'taviro-icon', fontSize: size, lineHeight: size, color },
        { width: size, textAlign: 'center' },
        style,
      ]}
    >
      {codePoint && String.fromCodePoint(codePoint)}
    </Text>
  )
}
