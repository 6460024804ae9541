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

/** A message is seen for a moment before its thread opens or an answer is on its way. */
const SENT_TIME = 1000
/** An opened thread comes to rest. */
const OPENING_TIME = 500

interface Screen {
  /** The first message of the thread; none on the main chat. */
  head?: ChatMessage
  threadId?: string
  isGlobal: boolean
  /** The thread has been opened by its first message, which is yet to be acted on. */
  isReplying: boolean
  /** Of the thread, newest first. */
  messages: ChatMessage[]
  /** The main chat shows the global one. */
  isGlobalChat: boolean
  setTyping: (isTyping: boolean) => void
  onSendMessage: (messages: ChatMessage[], isStored?: boolean, isInGlobalChat?: boolean) => void
  goToThread: (message: ChatMessage, isInGlobalChat: boolean) => void
  /** The message is on its way. */
  onSent: () => void
}

/** Takes what the user says, and lets the assistant act on it: always in a thread. */
export function useSending(screen: Screen) {
  const { head, threadId = '', messages, isGlobal, isReplying, isGlobalChat } = screen
  const { setTyping, onSendMessage, goToThread, onSent } = screen
  const user = useAppSelector(getUserInfo)
  const accountProfileId = String(useAppSelector(getSelectedAccountProfileId))
  const processing = useProcessing({ threadId, isGlobal, setTyping, say: onSendMessage })
  const threadsToOpen = useRef(0)

  /** Acts on a message once the server has it: what was not sent can be sent again, and is done once. */
  async function act(
    message: ChatMessage,
    conversation: Conversation | null,
    arrival: Promise<boolean>,
  ) {
    setTyping(true)
    // The server keeps small talk as it answers it.
    if (!processing.isSmallTalk(message) && !(await arrival)) return setTyping(false)
    if (!isForProfile(message._id, accountProfileId)) {
      store.dispatch(leaveUnanswered(message._id))
      return setTyping(false)
    }
    await processing.process(message, conversation, message._id !== head?._id)
    if (!findLeftBehind(message._id)) store.dispatch(markAnswered(message._id))
    persistor.flush()
  }

  const actOnHead = useEffectEvent(() => head && act(head, null, hasArrived(head._id)))
  useEffect(() => {
    // Goes on when the thread is left at once: what was said is never dropped.
    if (isReplying) setTimeout(actOnHead, OPENING_TIME)
  }, [isReplying])

  /** Shows the message, and keeps it until it is answered: the app may be closed right now. */
  function show(message: ChatMessage, { wantsAnswer = true, isStored = true }) {
    if (wantsAnswer) {
      const isOfProfile = !(head ? isGlobal : isGlobalChat)
      store.dispatch(
        awaitAnswer({
          userId: user?._id ?? '',
          message,
          accountProfileId: isOfProfile ? accountProfileId : '',
          threadId: message._id === head?._id ? undefined : head && threadId,
        }),
      )
    }
    onSendMessage([message], isStored, isGlobalChat)
    persistor.flush()
  }

  function send(message: ChatMessage) {
    noteSaidHere(message._id)
    // Just now: a card may end it right after it has sent the message.
    const last = messages.find(({ _id }) => _id !== message._id)
    const conversation = head ? resumeConversation(threadId, last) : null
    // What a card has acted on comes before the card that tells of it.
    if (hasWeights() || isSettled(message)) return deliver(message, conversation)
    // Who is quicker than the connection is understood as soon as that is possible.
    show(message, { isStored: false })
    fetchWeights().then(() => {
      // The session is over, and it waits for the person's next one.
      if (findLeftBehind(message._id)) return
      setTyping(head !== undefined)
      deliver(message, conversation)
    })
  }

  function deliver(message: ChatMessage, conversation: Conversation | null) {
    show(message, {
      wantsAnswer: processing.wantsAnswer(message),
      isStored: !processing.isSmallTalk(message),
    })
    // Of this try: by the end of the wait the message may have been sent again.
    const arrival = hasArrived(message._id)
    let isLost = false
    arrival.then((isThere) => {
      isLost = !isThere
    })
    if (!head) threadsToOpen.current++
    setTimeout(() => {
      if (head) return void act(message, conversation, arrival)
      threadsToOpen.current--
      if (isLost) return
      if (selectedProfileId() === accountProfileId) goToThread(message, isGlobalChat)
      else store.dispatch(leaveUnanswered(message._id))
    }, SENT_TIME)
  }

  const toSaid = (given: ChatMessage): ChatMessage => ({
    ...given,
    createdAt: new Date(given.createdAt).toISOString(),
    senderInfo: { senderId: user?._id },
    processedTransactions: [],
  })

  const write = (text: string, params?: SentParams): ChatMessage => ({
    _id: randomUUID(),
    text,
    createdAt: new Date(),
    user: getCurrentUser(user),
    payload: { params: { ...params, previousId: findPreviousId(head && messages) } },
  })

  function onSend([given]: ChatMessage[]) {
    if (!given?.text.trim()) return
    send(toSaid(given))
    onSent()
  }

  return {
    onSend,

    /** Until then the profile must stay the same: it is the one in which the message is acted on. */
    isOpeningThread: () => threadsToOpen.current > 0,

    /** For a message that did not arrive, or came to nothing. After a first press it is on its way. */
    sendAgain({ _id }: Pick<ChatMessage, '_id'>) {
      const message = findLeftBehind(_id)
      if (message) send(message)
    },

    /** Sends what a chip or a card says in the user's name, and answers its id. */
    getMessageFromActions(text: string, params?: SentParams) {
      const message = write(text, params)
      onSend([message])
      return message._id
    },

    /** Shows and keeps what is typed, without sending it: what becomes of it is not known yet. Answers its id. */
    hold(text: string) {
      const message = toSaid(write(text))
      noteSaidHere(message._id)
      show(message, { isStored: false })
      onSent()
      return message._id
    },
  }
}
