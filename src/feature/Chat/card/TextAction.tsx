import { useEffect, useEffectEvent } from 'react'
import type { TranslationKey } from '@/core/translation/keys'
import { registerTextAction } from './textActions'

export interface TextActionProps {
  label: TranslationKey
  onPress: () => void
}

/** Lets the user run an action of a card by typing or saying its label. Renders nothing. */
export function TextAction({ label, onPress }: TextActionProps) {
  const press = useEffectEvent(onPress)
  useEffect(() => registerTextAction(label, () => press()), [label])
  return null
}
