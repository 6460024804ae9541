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

interface Screen {
  /** Of the thread that this screen shows; none on the main chat. */
  threadId?: string
  isGlobal: boolean
  isOpen: boolean
}

/** Tells all who follow it which thread is open, and the main chat which one the user comes from. */
export function useOpenThread({ threadId, isGlobal, isOpen }: Screen) {
  const navigation = useNavigation<StackNavigationProp<ChatRouteParams>>()
  const isSeen = useIsFocused() && isOpen
  const [focusMessageId, setFocusMessageId] = useState('')
  const { tText } = useTranslate()

  const arrive = useEffectEvent(() => {
    if (threadId) {
      store.dispatch(updateThreadParams({ messageId: threadId, isGlobal }))
      return
    }
    const left = getThreadParams(store.getState())
    setFocusMessageId(left?.messageId ?? '')
    store.dispatch(updateThreadSummary(''))
    store.dispatch(updateThreadParams(null))
  })
  useEffect(() => {
    if (isSeen) arrive()
  }, [isSeen])

  // What is said in it would be recorded in the other profile. One that lies below goes with it.
  useOnChange(useAppSelector(getSelectedAccountProfileId), () => {
    if (threadId && !isGlobal && navigation.isFocused()) navigation.popToTop()
  })

  return {
    isSeen,
    focusMessageId: isOpen ? focusMessageId : '',

    /** A message of the user's opens its thread, which then acts on it. */
    goToThread(message: ChatMessage, isInGlobalChat: boolean) {
      const thread = {
        threadHeaderMessage: message,
        isReplying: true,
        isGlobal: isInGlobalChat,
        labelHeader: tText(message.text),
      }
      // Of two messages at once the first has opened its thread already: the way back is the main chat's.
      const open = navigation.isFocused() ? StackActions.push : StackActions.replace
      navigation.dispatch(open(CHAT_STACK.THREAD_CHAT, thread))
    },
  }
}
