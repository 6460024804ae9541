import { useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { presets, type TextType } from '@/components/Text/textStyles'

/** On how many lines a text stands. A browser never tells of the lines themselves, only of their height. */
export function useLineCount(type: TextType) {
  const [lines, setLines] = useState(1)
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    setLines(Math.round(nativeEvent.layout.height / presets[type].lineHeight))
  return { lines, onLayout }
}
