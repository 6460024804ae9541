import { useEffect, useEffectEvent } from 'react'
import { useStableActions } from '@/feature/Chat/useStableActions'
import { composerRef } from './composerRef'
import type { ComposerScreen } from './InputToolbar'

/** Connects the composer to a chat screen when the screen becomes visible. */
export function useComposer(isSeen: boolean, { onSend, ...screen }: ComposerScreen) {
  const actions = useStableActions({ onSend })
  const connect = useEffectEvent(() => composerRef.current?.connectTo({ ...screen, ...actions }))
  useEffect(() => {
    if (isSeen) connect()
  }, [isSeen])
}
