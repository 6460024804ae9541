/*
 * Gathers the actions and facts that messages and cards use on a chat screen, for the main chat
 * and for a thread alike. Most actions pass straight through to the chat object. The main
 * exception is openThread, which navigates to a thread from the main chat but, inside a thread,
 * sends the answer to an invitation. That answer is followed until it has arrived or failed, and a
 * failed one is withdrawn.
 */
import { CommonActions } from '@react-navigation/native'
import { hasArrived } from '@/chat/conversation/outbox'
import { commonParams } from '@/chat/reply/messageResponse'
import { threadIdOf } from '@/chat/sync/threadIdOf'
import { chatNavigationRef } from '@/core/navigation/navigationRef'
import type { ChatRouteParams } from '@/core/navigation/routeParams'
import { CHAT_STACK } from '@/core/navigation/routes'
import { useTranslate } from '@/core/translation/useTranslate'
import type { ChatMessage } from '@/core/types/chat'
import type { ChatPlace } from './list/ChatPlace'
import { hasThread } from './list/messageRules'
import { useMessageText } from './list/useMessageText'
import type { useChatModule } from './useChatModule'
import { useStableActions } from './useStableActions'

/** The answer to an invitation is seen before the assistant begins to type. */
const ANSWER_TIME = 750

type Thread = ChatRouteParams['THREAD_CHAT']

type Chat = Pick<
  ReturnType<typeof useChatModule>,
  | 'currentUser'
  | 'isGlobalChat'
  | 'isOpeningThread'
  | 'getMessageFromActions'
  | 'sendAgain'
  | 'takeBack'
  | 'onSendMessage'
  | 'setTyping'
  | 'handleDisableTransaction'
  | 'handleDeleteTransaction'
  | 'measureRef'
  | 'getOffSetMeasure'
>

/** What messages and their cards can do on a screen of the chat. */
export function useChatPlace(
  chat: Chat,
  { threadHeaderMessage, isGlobal = false, invitedType, quickActionType }: Partial<Thread>,
): ChatPlace {
  const { t } = useTranslate()
  const { titleOf } = useMessageText()
  const { isGlobalChat, currentUser, setTyping, onSendMessage } = chat
  const isThread = threadHeaderMessage !== undefined

  // Any answer other than "ACCEPT" is sent as a decline, so callers must rule out the empty value
  // first, as openThread does.
  function answerInvitation(answer: Thread['invitedType']) {
    const text = t(answer === 'ACCEPT' ? 'button.accept' : 'button.decline')
    // The id from commonParams ties the steps together: the same one is sent, awaited and, on
    // failure, taken back.
    const message = { ...commonParams(), user: currentUser, text }
    onSendMessage([message])
    // `actions` is declared further down. This works because the function runs only after the
    // hook's body has finished.
    const typing = setTimeout(() => actions.setTyping(true), ANSWER_TIME)
    hasArrived(message._id).then((isThere) => {
      if (isThere) return
      // Sent again, it would be a word that answers nothing. The invitation itself can be answered again.
      clearTimeout(typing)
      // Clearing the timer is not enough: if the failure comes after 750 ms, the indicator is
      // already showing and has to be switched off.
      actions.setTyping(false)
      actions.takeBack(message._id)
    })
  }

  const actions = useStableActions({
    onSend: chat.getMessageFromActions,
    sendAgain: chat.sendAgain,
    takeBack: chat.takeBack,
    setMessages: (messages: ChatMessage[]) => onSendMessage(messages),
    setTyping,
    handleDisableTransaction: chat.handleDisableTransaction,
    handleDeleteTransaction: chat.handleDeleteTransaction,
    getOffSetMeasure: chat.getOffSetMeasure,

    // Empties the two route params that openThread filled in, so the screen no longer carries an
    // action to start with. The other params stay, since setParams merges.
    endOpeningAction: () =>
      chatNavigationRef.dispatch(CommonActions.setParams({ invitedType: '', quickActionType: '' })),

    openThread(
      message: ChatMessage,
      invited: Thread['invitedType'] = '',
      quickAction: Thread['quickActionType'] = '',
    ) {
      // The thread of what has just been said opens by itself, and would lie here twice.
      if (!hasThread(message) || chat.isOpeningThread()) return
      // A thread opens no further thread. Without an answer to give, the call does nothing here.
      if (isThread) {
        if (invited) answerInvitation(invited)
        return
      }
      // An invitation's answer travels as a param, and isReplying is true just in that case. A
      // quick action alone leaves it false.
      chatNavigationRef.navigate(CHAT_STACK.THREAD_CHAT, {
        threadHeaderMessage: message,
        labelHeader: titleOf(message, isGlobalChat),
        isGlobal: isGlobalChat,
        invitedType: invited,
        quickActionType: quickAction,
        isReplying: Boolean(invited),
      })
    },
  })

  // isGlobal follows the tab shown in the main chat, while isGlobalThread comes from the route
  // params and describes the opened thread. threadId and chatHistoryId are undefined in the main
  // chat.
  return {
    ...actions,
    isThread,
    invitedType,
    quickActionType,
    chatHistoryId: threadHeaderMessage?._id,
    isGlobal: isGlobalChat,
    threadId: threadHeaderMessage && threadIdOf(threadHeaderMessage, isGlobal),
    isGlobalThread: isGlobal,
    measureRef: chat.measureRef,
  }
}
