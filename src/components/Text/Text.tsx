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
  /** Wins over every flag. */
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
  // Neither a heading nor a centred text ends in a line of one word. In a browser styles see to that.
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
