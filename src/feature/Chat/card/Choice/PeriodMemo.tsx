import { useEffect, useEffectEvent } from 'react'
import { GROUP_REPORT_REPLIES } from '@/chat/act/periods'
import { TIME_LIST_IN_CHAT } from '@/core/constants/dateRanges'
import { getChatBusinessWatchman } from '@/core/store/selectors/chat'
import { updateChatBusinessWatchman } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'
import type { ChatPayloads, ReportKind } from '@/core/types/chatPayloads'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { ChoiceChips } from './ChoiceChips'

type PeriodQuestion = 'PERIOD' | Extract<keyof ChatPayloads, `${string}_SELECT_PERIOD`>

const isGroupReport = (key: string): key is keyof typeof GROUP_REPORT_REPLIES =>
  Object.hasOwn(GROUP_REPORT_REPLIES, key)

/**
 * The period that is chosen leads to what the running conversation is about. After a restart none runs:
 * the question for a group's report then begins it again.
 */
function resumeReport({ key }: ReportKind) {
  if (getChatBusinessWatchman(store.getState()) || !isGroupReport(key)) return
  store.dispatch(updateChatBusinessWatchman({ name: GROUP_REPORT_REPLIES[key] }))
}

/** Asks for a period. */
export function PeriodMemo({ message, thread }: CardProps<PeriodQuestion>) {
  const { isOldMessage, onSend } = thread
  const reportPeriod = message.payload?.reportPeriod ?? undefined

  const resume = useEffectEvent(() => {
    if (!isOldMessage && reportPeriod) resumeReport(reportPeriod)
  })
  useEffect(() => resume(), [])

  if (isOldMessage) return null
  return (
    <ChoiceChips
      choices={TIME_LIST_IN_CHAT}
      onChoose={({ label }) => onSend(label, { period: reportPeriod })}
    />
  )
}
