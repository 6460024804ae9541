import { TAVI_RO_BOT } from '@/core/constants/assistant'
import { randomUUID } from '@/core/platform/randomId'
import type { TranslationKey } from '@/core/translation/keys'
import type { MessageOf } from '@/core/types/chat'

/** What every text of the assistant's begins with; a message with a card replaces the type. */
export const commonParams = () => ({
  _id: randomUUID(),
  createdAt: new Date().toISOString(),
  user: TAVI_RO_BOT,
  type: 'MISC' as const,
  senderInfo: { senderId: 'CHATBOT_ID' },
  processedTransactions: [],
})

const say = (text: TranslationKey): [MessageOf<'MISC'>] => [{ ...commonParams(), text }]

/** What the assistant says without a card. Each call makes new messages: no two share an id. */
export const MESSAGE_RESPONSE = () => ({
  WELCOME: say('messagesReply.initMessage'),
  MISC: say('messagesReply.miscReply'),
  /** To "never mind", when nothing is under way that has words of its own for it. */
  NOTHING_CHANGED: say('messagesReply.nothingChanged'),
  INVALID_AMOUNT: say('messagesReply.invalidAmount'),
  /** The global chat belongs to no profile, so there is nothing to record in or to show. */
  CANT_ADD_TRANSACTION: say('messagesReply.cantAddTransaction'),
  CANT_ADD_INCOME: say('messagesReply.cantAddIncome'),
  CANT_SEND_MONEY: say('messagesReply.cantAddSendMoney'),
  CANT_SPLIT_BILL: say('messagesReply.cantAddSplitBill'),
  CANT_SHOW_HISTORY: say('messagesReply.cantShowHistory'),
  CANT_SHOW_REPORT: say('messagesReply.cantShowReport'),
})
