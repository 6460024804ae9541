/*
 * Bundles what the messages of a chat screen need: stable callbacks, plus facts about the thread
 * taken from the route parameters. Pressing a message on the main chat navigates to its thread and
 * carries an invitation answer or quick action along as parameters. In a thread, the same press
 * sends the answer as a message and follows its delivery.
 */
import { CommonActions } from '@react-navigation/native'
import { waitUntilReceived } from '@/chat/conversation/outbox'
import { commonParams } from '@/chat/reply/messageResponse'
import { getThreadId } from '@/chat/sync/getThreadId'
import { chatNavigationRef } from '@/core/navigation/navigationRef'
import type { ChatRouteParams } from '@/core/navigation/routeParams'
import { CHAT_STACK } from '@/core/navigation/routes'
import { useTranslate } from '@/core/translation/useTranslate'
import type { ChatMessage } from '@/core/types/chat'
import type { SharedMessageProps } from '@/feature/Chat/list/SharedMessageProps'
import { hasThread } from './list/messageRules'
import { useMessageText } from './list/useMessageText'
import type { useChatModule } from './useChatModule'
import { useStableCallbacks } from './useStableCallbacks'

/**
 * The delay between the user's answer to an invitation and the typing indicator, in milliseconds.
 */
const TYPING_DELAY = 750

type ThreadRouteParams = ChatRouteParams['THREAD_CHAT']

type Chat = Pick<
  ReturnType<typeof useChatModule>,
  | 'currentUser'
  | 'isGlobalChat'
  | 'isOpeningThread'
  | 'getMessageFromActions'
  | 'sendAgain'
  | 'retractMessage'
  | 'onSendMessage'
  | 'setTyping'
  | 'handleDisableTransaction'
  | 'handleDeleteTransaction'
  | 'measureRef'
  | 'getOffSetMeasure'
>

/** Returns the data and actions that all messages on a chat screen share. */
export function useSharedMessageProps(
  chat: Chat,
  {
    threadHeaderMessage,
    isGlobal = false,
    invitedType,
    quickActionType,
  }: Partial<ThreadRouteParams>,
): SharedMessageProps {
  const { t } = useTranslate()
  const { getTitle } = useMessageText()
  const { isGlobalChat, currentUser, setTyping, onSendMessage } = chat
  // The header message alone decides this; isGlobal says which kind of thread it is and defaults
  // to false on the main chat too.
  const isThread = threadHeaderMessage !== undefined

  // Sends the button's label as an ordinary message from the user. Any value other than 'ACCEPT'
  // counts as declining, so the caller must rule out the empty string first.
  function answerInvitation(answer: ThreadRouteParams['invitedType']) {
    const text = t(answer === 'ACCEPT' ? 'button.accept' : 'button.decline')
    const message = { ...commonParams(), user: currentUser, text }
    onSendMessage([message])
    // The actions object is assigned further down, which works because this code runs after a
    // press, when the render has finished.
    const typingTimer = setTimeout(() => actions.setTyping(true), TYPING_DELAY)
    waitUntilReceived(message._id).then((wasSent) => {
      if (wasSent) return
      // Remove the message, because sending it again would not answer the invitation. The user can
      // press the button again.
      clearTimeout(typingTimer)
      // Needed besides clearing the timer: if sending fails after, say, 2000 ms, the indicator has
      // been visible since 750 ms and must be hidden.
      actions.setTyping(false)
      actions.retractMessage(message._id)
    })
  }

  const actions = useStableCallbacks({
    onSend: chat.getMessageFromActions,
    sendAgain: chat.sendAgain,
    retractMessage: chat.retractMessage,
    // Passes on the messages alone, so further arguments from a caller do not reach onSendMessage.
    setMessages: (messages: ChatMessage[]) => onSendMessage(messages),
    setTyping,
    handleDisableTransaction: chat.handleDisableTransaction,
    handleDeleteTransaction: chat.handleDeleteTransaction,
    getOffSetMeasure: chat.getOffSetMeasure,

    // Blanks the two parameters once their action has been dealt with. setParams merges, so the
    // header message and the other parameters of the route stay.
    clearOpeningAction: () =>
      chatNavigationRef.dispatch(CommonActions.setParams({ invitedType: '', quickActionType: '' })),

    openThread(
      message: ChatMessage,
      invitationAnswer: ThreadRouteParams['invitedType'] = '',
      quickAction: ThreadRouteParams['quickActionType'] = '',
    ) {
      // A message that the user has just sent opens its thread automatically, so do not open a
      // second thread here.
      if (!hasThread(message) || chat.isOpeningThread()) return
      // A press inside a thread never navigates. Without an invitation answer it does nothing, so
      // a quick action passed here has no effect.
      if (isThread) {
        if (invitationAnswer) answerInvitation(invitationAnswer)
        return
      }
      // The answer is not sent from the main chat but travels as invitedType, which this hook
      // hands out again among its results. It also sets isReplying: 'DECLINE' gives true, the
      // default '' gives false.
      chatNavigationRef.navigate(CHAT_STACK.THREAD_CHAT, {
        threadHeaderMessage: message,
        labelHeader: getTitle(message, isGlobalChat),
        isGlobal: isGlobalChat,
        invitedType: invitationAnswer,
        quickActionType: quickAction,
        isReplying: Boolean(invitationAnswer),
      })
    },
  })

  // The two flags differ: isGlobal is the chat's own state, while isGlobalThread comes from the
  // route. Without a header message, as on the main chat, chatHistoryId and threadId are both
  // undefined.
  return {
    ...actions,
    isThread,
    invitedType,
    quickActionType,
    chatHistoryId: threadHeaderMessage?._id,
    isGlobal: isGlobalChat,
    threadId: threadHeaderMessage && getThreadId(threadHeaderMessage, isGlobal),
    isGlobalThread: isGlobal,
    measureRef: chat.measureRef,
  }
}
