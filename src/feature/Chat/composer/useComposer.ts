import { useEffect, useEffectEvent } from 'react'
import { useStableActions } from '@/feature/Chat/useStableActions'
import { composerRef } from './composerRef'
import type { ComposerScreen } from './InputToolbar'

/** While a screen of the chat is in front, the composer serves it. */
export function useComposer(isSeen: boolean, { onSend, ...screen }: ComposerScreen) {
  const actions = useStableActions({ onSend })
  const beServed = useEffectEvent(() => composerRef.current?.serve({ ...screen, ...actions }))
  useEffect(() => {
    if (isSeen) beServed()
  }, [isSeen])
}
