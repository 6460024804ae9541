import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native'
import type { StackNavigationProp } from '@react-navigation/stack'
import { useEffect, useEffectEvent, useState } from 'react'
import type { ChatRouteParams } from '@/core/navigation/routeParams'
import { CHAT_STACK } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getThreadParams } from '@/core/store/selectors/chat'
import { updateThreadParams, updateThreadSummary } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'
import { useTranslate } from '@/core/translation/useTranslate'
import type { ChatMessage } from '@/core/types/chat'
import { useOnChange } from '@/core/utils/useOnChange'

interface ChatScreenState {
  /** The id of the thread on this screen. Undefined in the main chat. */
  threadId?: string
  isGlobal: boolean
  isOpen: boolean
}

/**
 * Stores which thread is open. In the main chat, also returns the id of the thread that the user
 * has just left, whose message is then highlighted.
 */
export function useThreadNavigation({ threadId, isGlobal, isOpen }: ChatScreenState) {
  const navigation = useNavigation<StackNavigationProp<ChatRouteParams>>()
  const isVisible = useIsFocused() && isOpen
  const [focusMessageId, setFocusMessageId] = useState('')
  const { tText } = useTranslate()

  const handleFocus = useEffectEvent(() => {
    if (threadId) {
      store.dispatch(updateThreadParams({ messageId: threadId, isGlobal }))
      return
    }
    const previousThread = getThreadParams(store.getState())
    setFocusMessageId(previousThread?.messageId ?? '')
    store.dispatch(updateThreadSummary(''))
    store.dispatch(updateThreadParams(null))
  })
  useEffect(() => {
    if (isVisible) handleFocus()
  }, [isVisible])

  // Close the thread when the profile changes. Otherwise, payments in it would be recorded in the
  // new profile. `popToTop` also closes any thread below this one.
  useOnChange(useAppSelector(getSelectedAccountProfileId), () => {
    if (threadId && !isGlobal && navigation.isFocused()) navigation.popToTop()
  })

  return {
    isVisible,
    focusMessageId: isOpen ? focusMessageId : '',

    /** Opens the thread of a message that the user has just sent. The assistant processes it there. */
    goToThread(message: ChatMessage, isInGlobalChat: boolean) {
      const threadParams = {
        threadHeaderMessage: message,
        isReplying: true,
        isGlobal: isInGlobalChat,
        labelHeader: tText(message.text),
      }
      // If the user sends two messages quickly, the first thread is already open. Replace it, so
      // that "back" leads to the main chat.
      const openScreen = navigation.isFocused() ? StackActions.push : StackActions.replace
      navigation.dispatch(openScreen(CHAT_STACK.THREAD_CHAT, threadParams))
    },
  }
}
