import {
  type ColorValue,
  Text as PlatformText,
  type TextProps as PlatformTextProps,
} from 'react-native'
import { flags, presets, type TextType } from './textStyles'

export interface TextProps extends PlatformTextProps {
  type?: TextType
  light?: boolean
  gray?: boolean
  primary?: boolean
  bold?: boolean
  uppercase?: boolean
  centered?: boolean
  disable?: boolean
  danger?: boolean
  lineThrough?: boolean
  /** Overrides the colours of all flags. */
  color?: ColorValue
}

export function Text({
  type = 'small',
  light,
  gray,
  primary,
  bold,
  uppercase,
  centered,
  disable,
  danger,
  lineThrough,
  color,
  style,
  ...rest
}: TextProps) {
  // Distributes the words of headings and centred texts evenly, so that the last line is not a single word.
  // On the web, styles do this.
  const isBalanced = centered || rest.accessibilityRole === 'header'

  return (
    <PlatformText
      {...rest}
      allowFontScaling={false}
      textBreakStrategy={isBalanced ? 'balanced' : undefined}
      lineBreakStrategyIOS="push-out"
      suppressHighlighting
      style={[
        presets[type],
        flags.common,
        light && flags.light,
        gray && flags.gray,
        primary && flags.primary,
        bold && flags.bold,
        uppercase && flags.uppercase,
        centered && flags.centered,
        centered && Number(rest.numberOfLines) > 1 && flags.shortened,
        disable && flags.disable,
        danger && flags.danger,
        lineThrough && flags.lineThrough,
        color != null && { color },
        style,
      ]}
    />
  )
}
