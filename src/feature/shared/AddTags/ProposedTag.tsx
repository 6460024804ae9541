import { memo } from 'react'
import { Chip } from '@/components/Chip/Chip'
import { COLORS } from '@/core/constants'

interface ProposedTagProps {
  name: string
  onPress: (name: string) => void
}

/** Remembered, as there may be hundreds, and more of them come while the list scrolls. */
export const ProposedTag = memo(function ProposedTag({ name, onPress }: ProposedTagProps) {
  return (
    <Chip icon="tags" iconColor={COLORS.NEUTRAL40} label={name} onPress={() => onPress(name)} />
  )
})
