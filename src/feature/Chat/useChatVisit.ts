import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import {
  clearChatBusinessWatchman,
  disableChatInput,
  updateThreadParams,
} from '@/core/store/slices/chat'
import { useOnChange } from '@/core/utils/useOnChange'

interface ChatVisit {
  isThread: boolean
  isOpen: boolean
  /** Also while another screen lies above the chat that leads back to it. */
  isShown: boolean
  isGlobalChat: boolean
  onClose: () => void
  /** The chat begins anew: nothing of it is shown any more. */
  onClear: () => void
}

/** What follows when the chat opens or closes, and when another chat is looked at. */
export function useChatVisit(visit: ChatVisit) {
  const { isThread, isOpen, isShown, isGlobalChat, onClose, onClear } = visit
  const dispatch = useAppDispatch()
  const accountProfileId = useAppSelector(getSelectedAccountProfileId)

  function clearChatSession() {
    onClear()
    dispatch(clearChatBusinessWatchman())
  }

  function leaveChat() {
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
    if (!isShown) leaveChat()
  })
  useOnChange(accountProfileId, () => {
    if (isOpen) clearChatSession()
    else if (!isShown) leaveChat()
  })
}
