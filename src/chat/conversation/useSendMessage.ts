import { useEffect, useEffectEvent, useRef } from 'react'
import { isHandledByCard } from '@/chat/process/messageParts'
import { useMessageProcessing } from '@/chat/process/useMessageProcessing'
import { getCurrentUser } from '@/chat/sync/chatUsers'
import { isModelLoaded, loadModel } from '@/core/analysis/loadModel'
import { randomUUID } from '@/core/platform/randomId'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import {
  addUnprocessedMessage,
  markProcessingFailed,
  removeUnprocessedMessage,
} from '@/core/store/slices/outbox'
import { persistor, store } from '@/core/store/store'
import type { ChatMessage, Conversation } from '@/core/types/chat'
import type { CardMessageParams } from '@/core/types/chatPayloads'
import { findPreviousUserMessageId } from './findPreviousUserMessageId'
import {
  canProcessInProfile,
  findFailedMessage,
  markAsSentInThisTab,
  waitUntilReceived,
} from './outbox'
import { resumeConversation } from './resumeConversation'

/** How long a sent message stays visible before its thread opens or the assistant processes it, in milliseconds. */
const SENT_DELAY = 1000
/** How long the opening animation of a thread takes, in milliseconds. */
const OPENING_TIME = 500

interface ChatScreenState {
  /** The first message of the open thread. Undefined in the main chat. */
  firstMessage?: ChatMessage
  threadId?: string
  isGlobal: boolean
  /** Whether the thread was opened so that the assistant can reply to its first message. */
  isReplying: boolean
  /** The messages of the thread, newest first. */
  messages: ChatMessage[]
  /** Whether the main chat screen shows the global chat. */
  isGlobalChat: boolean
  setTyping: (isTyping: boolean) => void
  onSendMessage: (messages: ChatMessage[], isStored?: boolean, isInGlobalChat?: boolean) => void
  goToThread: (message: ChatMessage, isInGlobalChat: boolean) => void
  /** Called after a message has been added to the list. */
  onSent: () => void
}

/**
 * Returns functions that send the user's messages and let the assistant process them. If a message is sent in the
 * main chat, its thread opens first.
 */
export function useSendMessage(screen: ChatScreenState) {
  const { firstMessage, threadId = '', messages, isGlobal, isReplying, isGlobalChat } = screen
  const { setTyping, onSendMessage, goToThread, onSent } = screen
  const user = useAppSelector(getUserInfo)
  const accountProfileId = String(useAppSelector(getSelectedAccountProfileId))
  const processing = useMessageProcessing({
    threadId,
    isGlobal,
    setTyping,
    postMessages: onSendMessage,
  })
  const threadsToOpen = useRef(0)

  /**
   * Processes a message after the server has received it. If the message cannot be delivered, the user sends it
   * again. Processing it now would then record its payments twice.
   */
  async function processWhenSent(
    message: ChatMessage,
    conversation: Conversation | null,
    arrival: Promise<boolean>,
  ) {
    setTyping(true)
    // Do not wait for small talk to arrive, because the server saves it when it replies.
    if (!processing.isSmallTalk(message) && !(await arrival)) return setTyping(false)
    if (!canProcessInProfile(message._id, accountProfileId)) {
      store.dispatch(markProcessingFailed(message._id))
      return setTyping(false)
    }
    await processing.process(message, conversation, message._id !== firstMessage?._id)
    if (!findFailedMessage(message._id)) store.dispatch(removeUnprocessedMessage(message._id))
    persistor.flush()
  }

  const processFirstMessage = useEffectEvent(
    () => firstMessage && processWhenSent(firstMessage, null, waitUntilReceived(firstMessage._id)),
  )
  useEffect(() => {
    // Do not clear this timer on unmount. The message must be processed even if the user leaves the thread.
    if (isReplying) setTimeout(processFirstMessage, OPENING_TIME)
  }, [isReplying])

  /**
   * Shows a message, and keeps it in the outbox until the assistant has processed it. This way, it is not lost if the
   * app closes.
   */
  function show(message: ChatMessage, { needsReply = true, isStored = true }) {
    if (needsReply) {
      const isOfProfile = !(firstMessage ? isGlobal : isGlobalChat)
      store.dispatch(
        addUnprocessedMessage({
          userId: user?._id ?? '',
          message,
          accountProfileId: isOfProfile ? accountProfileId : '',
          threadId: message._id === firstMessage?._id ? undefined : firstMessage && threadId,
        }),
      )
    }
    onSendMessage([message], isStored, isGlobalChat)
    persistor.flush()
  }

  function send(message: ChatMessage) {
    markAsSentInThisTab(message._id)
    // Get the conversation now, because a card may end it immediately after sending the message.
    const lastMessage = messages.find(({ _id }) => _id !== message._id)
    const conversation = firstMessage ? resumeConversation(threadId, lastMessage) : null
    // Messages from cards need no analysis. Send them immediately, so that they appear before the card's result.
    if (isModelLoaded() || isHandledByCard(message)) return sendAndProcess(message, conversation)
    // The model is still loading. Show the message, and process it when the model is ready.
    show(message, { isStored: false })
    loadModel().then(() => {
      // If the user has signed out, the message has failed. The user can send it again after signing in.
      if (findFailedMessage(message._id)) return
      setTyping(firstMessage !== undefined)
      sendAndProcess(message, conversation)
    })
  }

  function sendAndProcess(message: ChatMessage, conversation: Conversation | null) {
    show(message, {
      needsReply: processing.needsReply(message),
      isStored: !processing.isSmallTalk(message),
    })
    // Only observe this attempt. The user may send the message again during the delay.
    const arrival = waitUntilReceived(message._id)
    let isLost = false
    arrival.then((isThere) => {
      isLost = !isThere
    })
    if (!firstMessage) threadsToOpen.current++
    setTimeout(() => {
      if (firstMessage) return void processWhenSent(message, conversation, arrival)
      threadsToOpen.current--
      if (isLost) return
      if (getSelectedProfileId() === accountProfileId) goToThread(message, isGlobalChat)
      else store.dispatch(markProcessingFailed(message._id))
    }, SENT_DELAY)
  }

  const toUserMessage = (draft: ChatMessage): ChatMessage => ({
    ...draft,
    createdAt: new Date(draft.createdAt).toISOString(),
    senderInfo: { senderId: user?._id },
    processedTransactions: [],
  })

  const createMessage = (text: string, params?: CardMessageParams): ChatMessage => ({
    _id: randomUUID(),
    text,
    createdAt: new Date(),
    user: getCurrentUser(user),
    payload: {
      params: { ...params, previousId: findPreviousUserMessageId(firstMessage && messages) },
    },
  })

  function onSend([draft]: ChatMessage[]) {
    if (!draft?.text.trim()) return
    send(toUserMessage(draft))
    onSent()
  }

  return {
    onSend,

    /** Whether a sent message is about to open its thread. Until then, the user must not switch profiles. */
    isOpeningThread: () => threadsToOpen.current > 0,

    /**
     * Sends a failed message again. A second press does nothing, because the message is no longer marked as failed.
     */
    sendAgain({ _id }: Pick<ChatMessage, '_id'>) {
      const message = findFailedMessage(_id)
      if (message) send(message)
    },

    /** Sends a message for the user when a chip or button is pressed. Returns the id of the message. */
    getMessageFromActions(text: string, params?: CardMessageParams) {
      const message = createMessage(text, params)
      onSend([message])
      return message._id
    },

    /** Shows a message that will be sent later, and returns its id. Until then, the message stays in the outbox. */
    showWithoutSending(text: string) {
      const message = toUserMessage(createMessage(text))
      markAsSentInThisTab(message._id)
      show(message, { isStored: false })
      onSent()
      return message._id
    },
  }
}
