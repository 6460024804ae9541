import { useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { presets, type TextType } from '@/components/Text/textStyles'

/**
 * Returns the number of lines of a text. Calculates it from the text's height, because browsers do
 * not report it.
 */
export function useLineCount(type: TextType) {
  const [lines, setLines] = useState(1)
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    setLines(Math.round(nativeEvent.layout.height / presets[type].lineHeight))
  return { lines, onLayout }
}
