import { TIME_LIST_IN_CHAT } from '@/core/constants'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { ChoiceChips } from './ChoiceChips'

/** Asks the user for the period of a list or report. */
export const PeriodMemo = ({
  message,
  thread: { isOldMessage, onSend },
}: CardProps<'selectPeriod'>) =>
  isOldMessage ? null : (
    <ChoiceChips
      choices={TIME_LIST_IN_CHAT}
      onChoose={({ label }) =>
        onSend(label, { period: message.payload?.reportPeriod ?? undefined })
      }
    />
  )
