import { memo } from 'react'
import { Chip } from '@/components/Chip/Chip'
import { COLORS } from '@/core/constants'

interface SuggestedTagProps {
  name: string
  onPress: (name: string) => void
}

/** A suggested tag. Memoised, because a list can contain hundreds of tags. */
export const SuggestedTag = memo(function SuggestedTag({ name, onPress }: SuggestedTagProps) {
  return (
    <Chip icon="tags" iconColor={COLORS.NEUTRAL40} label={name} onPress={() => onPress(name)} />
  )
})
