import { useEffect, useEffectEvent } from 'react'
import { useStableCallbacks } from '@/feature/Chat/useStableCallbacks'
import { composerRef } from './composerRef'
import type { ComposerScreen } from './InputToolbar'

/** Connects the composer to a chat screen when the screen becomes visible. */
export function useConnectComposer(isVisible: boolean, { onSend, ...screen }: ComposerScreen) {
  const actions = useStableCallbacks({ onSend })
  const connect = useEffectEvent(() => composerRef.current?.connectTo({ ...screen, ...actions }))
  useEffect(() => {
    if (isVisible) connect()
  }, [isVisible])
}
