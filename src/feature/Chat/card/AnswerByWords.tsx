import { useEffect, useEffectEvent } from 'react'
import type { TranslationKey } from '@/core/translation/keys'
import { offerByWords } from './pressByWords'

export interface Answer {
  label: TranslationKey
  onPress: () => void
}

/** Lets the user run an action of a card by typing or saying its label. Renders nothing. */
export function AnswerByWords({ label, onPress }: Answer) {
  const press = useEffectEvent(onPress)
  useEffect(() => offerByWords(label, () => press()), [label])
  return null
}
