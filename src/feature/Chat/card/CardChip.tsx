import { type ComponentProps, useEffect, useEffectEvent } from 'react'
import { Chip } from '@/components/Chip/Chip'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import { offerByWords } from './pressByWords'

interface CardChipProps extends Omit<ComponentProps<typeof Chip>, 'label'> {
  label: TranslationKey
  onPress: () => void
}

/** An answer to a card. Whoever types or says its words has pressed it. */
export function CardChip({ label, onPress, ...chip }: CardChipProps) {
  const { t } = useTranslate()
  const press = useEffectEvent(onPress)
  useEffect(() => offerByWords(label, () => press()), [label])

  return <Chip {...chip} label={t(label)} onPress={onPress} />
}
