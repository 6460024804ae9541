import { TIME_LIST_IN_CHAT } from '@/core/constants/dateRanges'
import { isTextOf } from '@/core/translation/isTextOf'

/** "Tháng này" alone asks for what the card of periods sends as "this-month". Any other text stays. */
export const toPeriodName = (text: string): string =>
  TIME_LIST_IN_CHAT.find(({ label }) => isTextOf(label, text))?.label ?? text
