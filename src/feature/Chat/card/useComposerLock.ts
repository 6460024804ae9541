import { useEffect } from 'react'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getChatModalStatus } from '@/core/store/selectors/chat'
import { CHAT_MODAL_STATUS, disableChatInput } from '@/core/store/slices/chat'

/**
 * Locks the composer while a card waits for the user's choice. Unlocks it when the card is no
 * longer the newest message, is removed, or the chat closes.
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
