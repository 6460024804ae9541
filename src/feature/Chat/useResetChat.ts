import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import {
  clearChatBusinessWatchman,
  disableChatInput,
  updateThreadParams,
} from '@/core/store/slices/chat'
import { useOnChange } from '@/core/utils/useOnChange'

interface ChatLifecycle {
  isThread: boolean
  isOpen: boolean
  /**
   * Whether the chat is open, or will reopen when the user comes back from a screen that a card has
   * opened.
   */
  isShown: boolean
  isGlobalChat: boolean
  onClose: () => void
  onClear: () => void
}

/**
 * Clears the messages and the conversation when the chat closes or the user selects another
 * profile.
 */
export function useResetChat(lifecycle: ChatLifecycle) {
  const { isThread, isOpen, isShown, isGlobalChat, onClose, onClear } = lifecycle
  const dispatch = useAppDispatch()
  const accountProfileId = useAppSelector(getSelectedAccountProfileId)

  function clearChatSession() {
    onClear()
    dispatch(clearChatBusinessWatchman())
  }

  function resetChat() {
    dispatch(disableChatInput(false))
    dispatch(updateThreadParams(null))
    clearChatSession()
  }

  useOnChange(isOpen, () => {
    if (!isOpen) onClose()
    else if (!isThread) dispatch(clearChatBusinessWatchman())
  })
  useOnChange(isGlobalChat, () => {
    if (isOpen) dispatch(clearChatBusinessWatchman())
  })
  useOnChange(isShown, () => {
    if (!isShown) resetChat()
  })
  useOnChange(accountProfileId, () => {
    if (isOpen) clearChatSession()
    else if (!isShown) resetChat()
  })
}
