import type { ComponentProps } from 'react'
import { Chip } from '@/components/Chip/Chip'
import { useTranslate } from '@/core/translation/useTranslate'
import { TextAction, type TextActionProps } from './TextAction'

type CardChipProps = TextActionProps & Omit<ComponentProps<typeof Chip>, keyof TextActionProps>

/** A chip that runs an action of a card. Typing or saying its label runs the same action. */
export function CardChip({ label, onPress, ...chip }: CardChipProps) {
  const { t } = useTranslate()
  return (
    <>
      <TextAction label={label} onPress={onPress} />
      <Chip {...chip} label={t(label)} onPress={onPress} />
    </>
  )
}
