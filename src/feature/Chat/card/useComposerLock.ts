import { useEffect } from 'react'
import { useAppDispatch } from '@/core/store/hooks'
import { disableChatInput } from '@/core/store/slices/chat'

/**
 * Nothing is typed while a card waits for an answer of its own. Whatever is said below the card, or leads
 * away from it, gives the composer back.
 */
export function useComposerLock(isWaiting: boolean) {
  const dispatch = useAppDispatch()

  useEffect(() => {
    if (!isWaiting) return
    dispatch(disableChatInput(true))
    return () => {
      dispatch(disableChatInput(false))
    }
  }, [isWaiting, dispatch])
}
