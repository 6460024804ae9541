import { TIME_LIST_IN_CHAT } from '@/core/constants'
import type { ChatPayloads } from '@/core/types/chatPayloads'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { ChoiceChips } from './ChoiceChips'

type PeriodQuestion = 'PERIOD' | Extract<keyof ChatPayloads, `${string}_SELECT_PERIOD`>

/** Asks for a period. */
export const PeriodMemo = ({
  message,
  thread: { isOldMessage, onSend },
}: CardProps<PeriodQuestion>) =>
  isOldMessage ? null : (
    <ChoiceChips
      choices={TIME_LIST_IN_CHAT}
      onChoose={({ label }) =>
        onSend(label, { period: message.payload?.reportPeriod ?? undefined })
      }
    />
  )
