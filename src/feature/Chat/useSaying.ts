import { useEffect, useEffectEvent, useState } from 'react'
import { findCorrectedType } from '@/chat/understand/findCorrectedType'
import { findNumbers } from '@/core/reading/findNumbers'
import { Pieces } from '@/core/reading/pieces'
import { useAppSelector } from '@/core/store/hooks'
import type { RootState } from '@/core/store/rootReducer'
import { getUnsent } from '@/core/store/selectors/outbox'
import type { ChatMessage } from '@/core/types/chat'
import { afterInteractions } from '@/core/utils/afterInteractions'
import { isFromAssistant } from '@/core/utils/chatMessages'
import { pressByWords } from './card/pressByWords'
import type { useChatModule } from './useChatModule'
import { useChoiceByWords } from './useChoiceByWords'

/** A payment that has no card by then gets none. */
const CARD_TIME = 20_000

const NONE: ChatMessage[] = []

const has = (entries: readonly { message: ChatMessage }[], { _id }: ChatMessage) =>
  entries.some(({ message }) => message._id === _id)

/** Whether a payment has been told of in the thread that has no card yet. */
function awaitsCard(thread: readonly ChatMessage[], state: RootState): boolean {
  const underWay = state.outbox.unanswered.filter(({ isSending }) => isSending)
  const answered = thread.findIndex(isFromAssistant)
  return thread.some((message, index) => {
    const isLast = index < answered && !has(getUnsent(state), message)
    const isWaiting = isLast || has(underWay, message)
    return isWaiting && findNumbers(new Pieces(message.text)).length > 0
  })
}

type Chat = Pick<
  ReturnType<typeof useChatModule>,
  'messages' | 'getMessageFromActions' | 'takeBack'
>

/**
 * What becomes of what is typed or said: it presses what a card offers, or is sent. "That's an income" is about
 * what was said last: before that has its card, it would change the payment before it.
 */
export function useSaying(chat: Chat, isThread: boolean) {
  const thread = isThread ? chat.messages : NONE
  const chooseByWords = useChoiceByWords(thread)
  const isAwaiting = useAppSelector((state) => awaitsCard(thread, state))
  const [early, setEarly] = useState<{ text: string; id: string }>()

  function say(text: string) {
    if (!pressByWords(text) && !chooseByWords(text)) chat.getMessageFromActions(text)
  }

  const correct = useEffectEvent(({ text, id }: { text: string; id: string }) => {
    setEarly(undefined)
    // The card says it anew.
    chat.takeBack(id)
    say(text)
  })
  useEffect(() => {
    if (!early) return
    if (!isAwaiting) return afterInteractions(() => correct(early))
    const timer = setTimeout(() => correct(early), CARD_TIME)
    return () => clearTimeout(timer)
  }, [early, isAwaiting])

  return (text: string) => {
    if (!isAwaiting || !findCorrectedType(text)) return say(text)
    const id = chat.getMessageFromActions(text, { isDoneByCard: true })
    setEarly({ text, id })
  }
}
