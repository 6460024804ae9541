import { wishBehind } from '@/chat/act/periods'
import { TIME_LIST_IN_CHAT } from '@/core/constants/dateRanges'
import { runningIn } from '@/core/store/conversations'
import { getChatBusinessWatchman } from '@/core/store/selectors/chat'
import { updateChatBusinessWatchman } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'
import type { ChatPayloads } from '@/core/types/chatPayloads'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { ChoiceChips } from './ChoiceChips'

type PeriodQuestion = 'PERIOD' | Extract<keyof ChatPayloads, `${string}_SELECT_PERIOD`>

/**
 * The period that is chosen leads to what the running conversation is about. None runs after a restart, or on
 * the user's other devices: there the question begins it again.
 */
function resume(question: PeriodQuestion, threadId: string) {
  if (runningIn(threadId, getChatBusinessWatchman(store.getState()))) return
  store.dispatch(updateChatBusinessWatchman({ name: wishBehind(question), threadId }))
}

/** Asks for a period. */
export function PeriodMemo({ message, thread }: CardProps<PeriodQuestion>) {
  const { chatHistoryId = '', isOldMessage, onSend } = thread
  if (isOldMessage) return null

  return (
    <ChoiceChips
      choices={TIME_LIST_IN_CHAT}
      onChoose={({ label }) => {
        resume(message.type, chatHistoryId)
        onSend(label, { period: message.payload?.reportPeriod ?? undefined })
      }}
    />
  )
}
