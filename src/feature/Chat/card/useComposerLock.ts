import { useEffect } from 'react'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getChatModalStatus } from '@/core/store/selectors/chat'
import { CHAT_MODAL_STATUS, disableChatInput } from '@/core/store/slices/chat'

/**
 * Nothing is typed while a card waits for an answer of its own. Whatever is said below the card, or leads
 * away from it, gives the composer back. The card waits again when the chat is opened again with it.
 */
export function useComposerLock(isWaiting: boolean) {
  const dispatch = useAppDispatch()
  const isOpen = useAppSelector(getChatModalStatus) !== CHAT_MODAL_STATUS.CLOSE
  const isLocking = isWaiting && isOpen

  useEffect(() => {
    if (!isLocking) return
    dispatch(disableChatInput(true))
    return () => {
      dispatch(disableChatInput(false))
    }
  }, [isLocking, dispatch])
}
