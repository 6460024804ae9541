import { type ComponentProps, useEffect, useEffectEvent } from 'react'
import { Chip } from '@/components/Chip/Chip'
import { isTextOf } from '@/core/translation/isTextOf'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'

/** What can be answered now, by the keys of the chips' texts. */
const answers = new Map<TranslationKey, () => void>()

/** Presses the chip whose words are typed or said, and answers whether there is one. */
export function pressByWords(said: string): boolean {
  const label = [...answers.keys()].findLast((key) => isTextOf(key, said))
  if (label) answers.get(label)?.()
  return label !== undefined
}

interface CardChipProps extends Omit<ComponentProps<typeof Chip>, 'label'> {
  label: TranslationKey
  onPress: () => void
}

/** An answer to a card. Whoever types or says its words has pressed it. */
export function CardChip({ label, onPress, ...chip }: CardChipProps) {
  const { t } = useTranslate()
  const press = useEffectEvent(onPress)
  useEffect(() => {
    const answer = () => press()
    answers.set(label, answer)
    return () => {
      // Another card may offer the same by now.
      if (answers.get(label) === answer) answers.delete(label)
    }
  }, [label])

  return <Chip {...chip} label={t(label)} onPress={onPress} />
}
