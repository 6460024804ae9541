import type { ReplyType } from '@/chat/act/ChatAnalyzer'
import { MESSAGE_RESPONSE } from '@/chat/reply/messageResponse'
import type { Processing } from './Processing'

type Refusal = keyof ReturnType<typeof MESSAGE_RESPONSE>

const RECORDING = new Map<ReplyType, Refusal>([
  ['ADD_EXPENSE', 'CANT_ADD_TRANSACTION'],
  ['ADD_INCOME', 'CANT_ADD_INCOME'],
  ['SELECT_MEMBERS_SPLIT_BILL', 'CANT_SPLIT_BILL'],
  ['INPUT_MONEY', 'CANT_SEND_MONEY'],
])

const SHOWING = new Map<ReplyType, Refusal>([
  ['UPDATE', 'CANT_SHOW_HISTORY'],
  ['DELETE', 'CANT_SHOW_HISTORY'],
  ['LIST', 'CANT_SHOW_HISTORY'],
  ['LIST_EXPENSE', 'CANT_SHOW_HISTORY'],
  ['LIST_INCOME', 'CANT_SHOW_HISTORY'],
  ['LIST_SEND_MONEY', 'CANT_SHOW_HISTORY'],
  ['REPORT_TRANSACTIONS', 'CANT_SHOW_REPORT'],
  ['REPORT_TRANSACTION_SELECT_PERIOD', 'CANT_SHOW_REPORT'],
])

/** Says where to ask for what the global chat cannot do, and whether it was that. */
export function refuseInGlobalChat(type: ReplyType, at: Processing): boolean {
  const refusal = at.isGlobal && (RECORDING.get(type) ?? SHOWING.get(type))
  if (!refusal) return false
  if (RECORDING.has(type)) at.endConversation()
  at.say(MESSAGE_RESPONSE()[refusal])
  return true
}
