import { Vibration } from 'react-native'
import { Text, type TextProps } from '@/components/Text/Text'
import DeviceScale from '@/core/constants/deviceScale'
import { type TypewriterOptions, useTypewriter } from './useTypewriter'

interface TypeWriterEffectProps extends Omit<TextProps, 'children'>, TypewriterOptions {
  /** Whether Android phones vibrate briefly with each character. */
  vibration?: boolean
}

/** A text that appears character by character, as if somebody were typing it. */
export function TypeWriterEffect({
  content,
  onTyped,
  onTypingEnd,
  minDelay,
  maxDelay,
  backspaceEffect,
  vibration = true,
  ...text
}: TypeWriterEffectProps) {
  const visibleText = useTypewriter({
    content,
    onTypingEnd,
    minDelay,
    maxDelay,
    backspaceEffect,
    onTyped: (character, index) => {
      if (vibration && DeviceScale.isAndroid()) Vibration.vibrate(1)
      onTyped?.(character, index)
    },
  })

  return <Text {...text}>{visibleText}</Text>
}
