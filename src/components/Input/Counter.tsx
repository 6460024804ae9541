/*
 * Renders length and limit as text; danger starts at the limit itself, at 20 of 20.
 */
import { Text } from '@/components/Text/Text'

interface CounterProps {
  length: number
  maxLength: number
}

export function Counter({ length, maxLength }: CounterProps) {
  return (
    <Text danger={length >= maxLength}>
      {length} / {maxLength}
    </Text>
  )
}
