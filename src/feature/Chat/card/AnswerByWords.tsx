import { useEffect, useEffectEvent } from 'react'
import type { TranslationKey } from '@/core/translation/keys'
import { offerByWords } from './pressByWords'

export interface Answer {
  label: TranslationKey
  onPress: () => void
}

/** Lets an answer to a card be typed or said, whether or not there is a chip for it. */
export function AnswerByWords({ label, onPress }: Answer) {
  const press = useEffectEvent(onPress)
  useEffect(() => offerByWords(label, () => press()), [label])
  return null
}
