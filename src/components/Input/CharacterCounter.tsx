/*
 * Shows the length against its limit and switches to danger at equality, so 100 / 100 is marked.
 */
import { Text } from '@/components/Text/Text'

interface CharacterCounterProps {
  length: number
  maxLength: number
}

export function CharacterCounter({ length, maxLength }: CharacterCounterProps) {
  return (
    <Text danger={length >= maxLength}>
      {length} / {maxLength}
    </Text>
  )
}
