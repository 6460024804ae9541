import { useEffect, useEffectEvent, useState } from 'react'
import { dropSaid, findLeftBehind } from '@/chat/conversation/outbox'
import { isSettled } from '@/chat/process/smallTalk'
import { findCorrectedType } from '@/chat/understand/findCorrectedType'
import { useHasWeights } from '@/chat/understand/useHasWeights'
import { findNumbers } from '@/core/reading/findNumbers'
import { Pieces } from '@/core/reading/pieces'
import { useAppSelector } from '@/core/store/hooks'
import type { RootState } from '@/core/store/rootReducer'
import { getUnsent } from '@/core/store/selectors/outbox'
import { leaveUnanswered } from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { afterInteractions } from '@/core/utils/afterInteractions'
import { isFromAssistant } from '@/core/utils/chatMessages'
import { asksForChange, pressByWords } from './card/pressByWords'
import type { useChatModule } from './useChatModule'

/** A payment that has no card by then gets none. */
const CARD_TIME = 20_000

const NONE: ChatMessage[] = []

const has = (entries: readonly { message: ChatMessage }[], { _id }: ChatMessage) =>
  entries.some(({ message }) => message._id === _id)

/** What has become of the payments in the thread that have no card yet: one is on its way, or was not sent. */
function findWithoutCard(
  thread: readonly ChatMessage[],
  state: RootState,
): 'awaited' | 'unsent' | undefined {
  const underWay = state.outbox.unanswered.filter(({ isSending }) => isSending)
  const payments = thread.filter(({ text }) => findNumbers(new Pieces(text)).length > 0)
  const answered = thread.findIndex(isFromAssistant)
  const latest = payments.filter((message) => thread.indexOf(message) < answered)
  const isUnsent = (message: ChatMessage) => has(getUnsent(state), message)
  if (payments.some((message) => has(underWay, message))) return 'awaited'
  if (!latest.every(isUnsent)) return 'awaited'
  return latest.length > 0 ? 'unsent' : undefined
}

interface Early {
  text: string
  id: string
}

/** They can be sent again. */
function leave(early: readonly Early[]) {
  for (const { id } of early) store.dispatch(leaveUnanswered(id))
}

type Chat = Pick<
  ReturnType<typeof useChatModule>,
  'messages' | 'isSeen' | 'getMessageFromActions' | 'hold' | 'sendAgain' | 'takeBack'
>

const isAboutCard = (text: string) => findCorrectedType(text) !== undefined || asksForChange(text)

/**
 * What becomes of what is typed or said: it presses what a card offers, or is sent. "That's an income" is about
 * what was said last: before that has its card, it would change the payment before it.
 */
export function useSaying(chat: Chat, isThread: boolean) {
  const thread = isThread ? chat.messages : NONE
  const hasWeights = useHasWeights()
  const [early, setEarly] = useState<readonly Early[]>([])
  const withoutCard = useAppSelector((state) =>
    findWithoutCard(
      thread.filter(({ _id }) => !early.some(({ id }) => id === _id)),
      state,
    ),
  )

  const isAwaiting = withoutCard === 'awaited'

  /** The card says it anew. */
  function forget(id: string) {
    dropSaid(id)
    chat.takeBack(id)
  }

  const sayEarly = useEffectEvent(() => {
    setEarly([])
    // What was said last can be sent again, and then this as well.
    if (withoutCard === 'unsent') return leave(early)
    for (const { text, id } of early) {
      forget(id)
      // The card that stands there is another payment's.
      if (isAwaiting || !pressByWords(text)) chat.getMessageFromActions(text)
    }
  })
  const hasEarly = early.length > 0
  // What else is changed is chosen in a sheet, which would lie above another screen.
  const isReady =
    hasWeights && (chat.isSeen || early.every(({ text }) => findCorrectedType(text) !== undefined))
  useEffect(() => {
    if (!hasEarly || !isReady) return
    if (!isAwaiting) return afterInteractions(() => sayEarly())
    const timer = setTimeout(() => sayEarly(), CARD_TIME)
    return () => clearTimeout(timer)
  }, [hasEarly, isReady, isAwaiting])

  const leaveEarly = useEffectEvent(() => leave(early))
  // Its cards are gone with the thread. There it can be sent again.
  useEffect(() => () => leaveEarly(), [])

  function say(text: string) {
    const isEarly = withoutCard !== undefined && isAboutCard(text)
    if (!isEarly && pressByWords(text)) return
    // Which chip is meant is known as soon as the text can be read.
    const isUnread = isThread && !hasWeights && asksForChange(text)
    if (isEarly || isUnread) setEarly([...early, { text, id: chat.hold(text) }])
    else chat.getMessageFromActions(text)
  }

  return {
    say,

    /** What waited for a card as the thread was left is about that card again. */
    sendAgain(message: Pick<ChatMessage, '_id'>) {
      const said = isThread ? findLeftBehind(message._id) : undefined
      if (!said || isSettled(said) || !isAboutCard(said.text)) return chat.sendAgain(message)
      forget(said._id)
      say(said.text)
    },
  }
}
