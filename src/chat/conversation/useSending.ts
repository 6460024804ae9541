import { useEffect, useEffectEvent, useRef } from 'react'
import { isSettled } from '@/chat/process/smallTalk'
import { useProcessing } from '@/chat/process/useProcessing'
import { getCurrentUser } from '@/chat/sync/chatUsers'
import { randomUUID } from '@/core/platform/randomId'
import { fetchWeights, hasWeights } from '@/core/reading/learnedWeights'
import { useAppSelector } from '@/core/store/hooks'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { awaitAnswer, leaveUnanswered, markAnswered } from '@/core/store/slices/outbox'
import { persistor, store } from '@/core/store/store'
import type { ChatMessage, Conversation } from '@/core/types/chat'
import type { SentParams } from '@/core/types/chatPayloads'
import { findPreviousId } from './findPreviousId'
import { findLeftBehind, hasArrived, isForProfile, noteSaidHere } from './outbox'
import { resumeConversation } from './resumeConversation'

/** The time between sending a message and opening its thread or processing it, so that the user sees it. */
const SENT_DELAY = 1000
/** The time until the opening animation of a thread has finished. */
const OPENING_TIME = 500

interface Screen {
  /** The first message of the open thread. Undefined in the main chat. */
  firstMessage?: ChatMessage
  threadId?: string
  isGlobal: boolean
  /** Whether the thread was opened to process its first message. */
  isReplying: boolean
  /** The messages of the thread, newest first. */
  messages: ChatMessage[]
  /** Whether the main chat screen shows the global chat. */
  isGlobalChat: boolean
  setTyping: (isTyping: boolean) => void
  onSendMessage: (messages: ChatMessage[], isStored?: boolean, isInGlobalChat?: boolean) => void
  goToThread: (message: ChatMessage, isInGlobalChat: boolean) => void
  /** Called when a message has been added to the list. */
  onSent: () => void
}

/** Sends the user's messages and lets the assistant process them. A message in the main chat opens a thread first. */
export function useSending(screen: Screen) {
  const { firstMessage, threadId = '', messages, isGlobal, isReplying, isGlobalChat } = screen
  const { setTyping, onSendMessage, goToThread, onSent } = screen
  const user = useAppSelector(getUserInfo)
  const accountProfileId = String(useAppSelector(getSelectedAccountProfileId))
  const processing = useProcessing({ threadId, isGlobal, setTyping, postMessages: onSendMessage })
  const threadsToOpen = useRef(0)

  /** Processes a message when the server has received it. Otherwise, sending it again would process it twice. */
  async function processWhenSent(
    message: ChatMessage,
    conversation: Conversation | null,
    arrival: Promise<boolean>,
  ) {
    setTyping(true)
    // The server saves small talk when it replies.
    if (!processing.isSmallTalk(message) && !(await arrival)) return setTyping(false)
    if (!isForProfile(message._id, accountProfileId)) {
      store.dispatch(leaveUnanswered(message._id))
      return setTyping(false)
    }
    await processing.process(message, conversation, message._id !== firstMessage?._id)
    if (!findLeftBehind(message._id)) store.dispatch(markAnswered(message._id))
    persistor.flush()
  }

  const processFirstMessage = useEffectEvent(
    () => firstMessage && processWhenSent(firstMessage, null, hasArrived(firstMessage._id)),
  )
  useEffect(() => {
    // The timer is not cleared, so that the message is processed even if the user leaves the thread.
    if (isReplying) setTimeout(processFirstMessage, OPENING_TIME)
  }, [isReplying])

  /** Shows a message and keeps it in the outbox until it has been processed, also if the app is closed. */
  function show(message: ChatMessage, { wantsAnswer = true, isStored = true }) {
    if (wantsAnswer) {
      const isOfProfile = !(firstMessage ? isGlobal : isGlobalChat)
      store.dispatch(
        awaitAnswer({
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
    noteSaidHere(message._id)
    // Read the conversation now, because a card may end it right after sending the message.
    const lastMessage = messages.find(({ _id }) => _id !== message._id)
    const conversation = firstMessage ? resumeConversation(threadId, lastMessage) : null
    // A card has already done what the message says. Send it at once, so that it precedes the card with the result.
    if (hasWeights() || isSettled(message)) return sendAndProcess(message, conversation)
    // The model is still loading. Show the message, and process it when the model is ready.
    show(message, { isStored: false })
    fetchWeights().then(() => {
      // The user has signed out. The message can be sent again in the next session.
      if (findLeftBehind(message._id)) return
      setTyping(firstMessage !== undefined)
      sendAndProcess(message, conversation)
    })
  }

  function sendAndProcess(message: ChatMessage, conversation: Conversation | null) {
    show(message, {
      wantsAnswer: processing.wantsAnswer(message),
      isStored: !processing.isSmallTalk(message),
    })
    // Wait for this attempt only: the user may send the message again during the delay.
    const arrival = hasArrived(message._id)
    let isLost = false
    arrival.then((isThere) => {
      isLost = !isThere
    })
    if (!firstMessage) threadsToOpen.current++
    setTimeout(() => {
      if (firstMessage) return void processWhenSent(message, conversation, arrival)
      threadsToOpen.current--
      if (isLost) return
      if (selectedProfileId() === accountProfileId) goToThread(message, isGlobalChat)
      else store.dispatch(leaveUnanswered(message._id))
    }, SENT_DELAY)
  }

  const toUserMessage = (draft: ChatMessage): ChatMessage => ({
    ...draft,
    createdAt: new Date(draft.createdAt).toISOString(),
    senderInfo: { senderId: user?._id },
    processedTransactions: [],
  })

  const createMessage = (text: string, params?: SentParams): ChatMessage => ({
    _id: randomUUID(),
    text,
    createdAt: new Date(),
    user: getCurrentUser(user),
    payload: { params: { ...params, previousId: findPreviousId(firstMessage && messages) } },
  })

  function onSend([draft]: ChatMessage[]) {
    if (!draft?.text.trim()) return
    send(toUserMessage(draft))
    onSent()
  }

  return {
    onSend,

    /** Whether a sent message is about to open its thread. The user must not switch profiles before that. */
    isOpeningThread: () => threadsToOpen.current > 0,

    /** Sends a failed message again. Ignores a second press, because the message is no longer marked as failed. */
    sendAgain({ _id }: Pick<ChatMessage, '_id'>) {
      const message = findLeftBehind(_id)
      if (message) send(message)
    },

    /** Sends a text for the user when a chip or button is pressed. Returns the id of the message. */
    getMessageFromActions(text: string, params?: SentParams) {
      const message = createMessage(text, params)
      onSend([message])
      return message._id
    },

    /** Shows a message without sending it yet, and returns its id. It stays in the outbox. */
    hold(text: string) {
      const message = toUserMessage(createMessage(text))
      noteSaidHere(message._id)
      show(message, { isStored: false })
      onSent()
      return message._id
    },
  }
}
