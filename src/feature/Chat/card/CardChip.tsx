import type { ComponentProps } from 'react'
import { Chip } from '@/components/Chip/Chip'
import { useTranslate } from '@/core/translation/useTranslate'
import { type Answer, AnswerByWords } from './AnswerByWords'

type CardChipProps = Answer & Omit<ComponentProps<typeof Chip>, keyof Answer>

/** A chip for an action of a card. The user can also type or say its label. */
export function CardChip({ label, onPress, ...chip }: CardChipProps) {
  const { t } = useTranslate()
  return (
    <>
      <AnswerByWords label={label} onPress={onPress} />
      <Chip {...chip} label={t(label)} onPress={onPress} />
    </>
  )
}
