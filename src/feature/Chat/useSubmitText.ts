import { useEffect, useEffectEvent, useState } from 'react'
import { findFailedMessage, removeOutboxMessage } from '@/chat/conversation/outbox'
import { isHandledByCard } from '@/chat/process/messageParts'
import { findCorrectedType } from '@/chat/understand/findCorrectedType'
import { useIsModelLoaded } from '@/chat/understand/useIsModelLoaded'
import { findNumbers } from '@/core/analysis/findNumbers'
import { TextPieces } from '@/core/analysis/textPieces'
import { useAppSelector } from '@/core/store/hooks'
import type { RootState } from '@/core/store/rootReducer'
import { getFailedMessages } from '@/core/store/selectors/outbox'
import { markProcessingFailed } from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { isFromAssistant } from '@/core/utils/chatMessages'
import { runAfterInteractions } from '@/core/utils/runAfterInteractions'
import { isChangeRequest, runTextAction } from '@/feature/Chat/card/textActions'
import type { useChatModule } from './useChatModule'

/** In milliseconds. If a payment's card has not arrived by then, the waiting messages are sent. */
const MAX_CARD_DELAY = 20_000

const NO_MESSAGES: ChatMessage[] = []

const includesMessage = (entries: readonly { message: ChatMessage }[], { _id }: ChatMessage) =>
  entries.some(({ message }) => message._id === _id)

/**
 * Returns "awaited" if a payment in the thread is still waiting for its card, and "unsent" if the
 * latest payments could not be sent. Returns undefined if all payments have their cards.
 */
function getMissingCardState(
  thread: readonly ChatMessage[],
  state: RootState,
): 'awaited' | 'unsent' | undefined {
  const pending = state.outbox.unanswered.filter(({ isSending }) => isSending)
  const payments = thread.filter(({ text }) => findNumbers(new TextPieces(text)).length > 0)
  const latestReplyIndex = thread.findIndex(isFromAssistant)
  const latestPayments = payments.filter((message) => thread.indexOf(message) < latestReplyIndex)
  const isUnsent = (message: ChatMessage) => includesMessage(getFailedMessages(state), message)
  if (payments.some((message) => includesMessage(pending, message))) return 'awaited'
  if (!latestPayments.every(isUnsent)) return 'awaited'
  return latestPayments.length > 0 ? 'unsent' : undefined
}

interface WaitingText {
  text: string
  id: string
}

/** Marks the messages as failed, so that the user can send them again. */
function markAsFailed(waitingTexts: readonly WaitingText[]) {
  for (const { id } of waitingTexts) store.dispatch(markProcessingFailed(id))
}

type Chat = Pick<
  ReturnType<typeof useChatModule>,
  | 'messages'
  | 'isVisible'
  | 'getMessageFromActions'
  | 'showWithoutSending'
  | 'sendAgain'
  | 'retractMessage'
>

const isCardRequest = (text: string) =>
  findCorrectedType(text) !== undefined || isChangeRequest(text)

/**
 * Handles a text that the user submits. A text that names an action of a card, such as "That's an
 * income", runs the action. Any other text is sent as a message. If the latest payment has no card
 * yet, the action waits for it. Otherwise, the action would change an older payment.
 */
export function useSubmitText(chat: Chat, isThread: boolean) {
  const thread = isThread ? chat.messages : NO_MESSAGES
  const isModelLoaded = useIsModelLoaded()
  const [waitingTexts, setWaitingTexts] = useState<readonly WaitingText[]>([])
  const missingCardState = useAppSelector((state) =>
    getMissingCardState(
      thread.filter(({ _id }) => !waitingTexts.some(({ id }) => id === _id)),
      state,
    ),
  )

  const isCardPending = missingCardState === 'awaited'

  /** Removes a waiting message, because the card's action sends a message of its own. */
  function removeMessage(id: string) {
    removeOutboxMessage(id)
    chat.retractMessage(id)
  }

  const submitWaitingTexts = useEffectEvent(() => {
    setWaitingTexts([])
    // The payment was not sent. The user can send both messages again.
    if (missingCardState === 'unsent') return markAsFailed(waitingTexts)
    for (const { text, id } of waitingTexts) {
      removeMessage(id)
      // If the payment's card has still not arrived, the visible card belongs to another payment.
      if (isCardPending || !runTextAction(text)) chat.getMessageFromActions(text)
    }
  })
  const hasWaitingTexts = waitingTexts.length > 0
  // Changing a payment's type needs no user input. All other changes open a sheet, so wait until
  // the user is on this screen.
  const isReady =
    isModelLoaded &&
    (chat.isVisible || waitingTexts.every(({ text }) => findCorrectedType(text) !== undefined))
  useEffect(() => {
    if (!hasWaitingTexts || !isReady) return
    if (!isCardPending) return runAfterInteractions(() => submitWaitingTexts())
    const timer = setTimeout(() => submitWaitingTexts(), MAX_CARD_DELAY)
    return () => clearTimeout(timer)
  }, [hasWaitingTexts, isReady, isCardPending])

  const handleUnmount = useEffectEvent(() => markAsFailed(waitingTexts))
  // Closing the thread removes its cards, so the waiting messages fail. The user can send them
  // again after reopening the thread.
  useEffect(() => () => handleUnmount(), [])

  function submit(text: string) {
    const isCardMissing = missingCardState !== undefined && isCardRequest(text)
    if (!isCardMissing && runTextAction(text)) return
    // The action cannot be identified until the model's weights have loaded.
    const isActionUnknown = isThread && !isModelLoaded && isChangeRequest(text)
    if (isCardMissing || isActionUnknown)
      setWaitingTexts([...waitingTexts, { text, id: chat.showWithoutSending(text) }])
    else chat.getMessageFromActions(text)
  }

  return {
    submit,

    /** Sends a failed message again. A request to change a payment runs the card's action instead. */
    sendAgain(message: Pick<ChatMessage, '_id'>) {
      const failed = isThread ? findFailedMessage(message._id) : undefined
      if (!failed || isHandledByCard(failed) || !isCardRequest(failed.text))
        return chat.sendAgain(message)
      removeMessage(failed._id)
      submit(failed.text)
    },
  }
}
