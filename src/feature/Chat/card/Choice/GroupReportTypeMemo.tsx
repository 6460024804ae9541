import { GROUP_REPORT_CHAT_TYPE } from '@/core/constants/groupReports'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { ChoiceChips } from './ChoiceChips'

/** Asks the user which group report to show. */
export const GroupReportTypeMemo = ({
  thread: { isOldMessage, onSend },
}: CardProps<'selectGroupReport'>) =>
  isOldMessage ? null : (
    <ChoiceChips
      choices={GROUP_REPORT_CHAT_TYPE}
      onChoose={({ label, key }) => onSend(label, { period: { label, key } })}
    />
  )
