import { memo } from 'react'
import { Chip } from '@/components/Chip/Chip'
import { COLORS } from '@/core/constants'

interface SuggestedTagProps {
  name: string
  onPress: (name: string) => void
}

/** A suggested tag. Memoised, because there may be hundreds, and scrolling adds more. */
export const SuggestedTag = memo(function SuggestedTag({ name, onPress }: SuggestedTagProps) {
  return (
    <Chip icon="tags" iconColor={COLORS.NEUTRAL40} label={name} onPress={() => onPress(name)} />
  )
})
