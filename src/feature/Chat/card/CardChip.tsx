import type { ComponentProps } from 'react'
import { Chip } from '@/components/Chip/Chip'
import { useTranslate } from '@/core/translation/useTranslate'
import { TextAction, type TextActionProps } from './TextAction'

type CardChipProps = TextActionProps & Omit<ComponentProps<typeof Chip>, keyof TextActionProps>

/** A chip for an action of a card. The user can also type or say its label. */
export function CardChip({ label, onPress, ...chip }: CardChipProps) {
  const { t } = useTranslate()
  return (
    <>
      <TextAction label={label} onPress={onPress} />
      <Chip {...chip} label={t(label)} onPress={onPress} />
    </>
  )
}
