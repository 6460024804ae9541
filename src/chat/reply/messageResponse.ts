import { TAVI_RO_BOT } from '@/core/constants/assistant'
import { randomUUID } from '@/core/platform/randomId'
import type { TranslationKey } from '@/core/translation/keys'
import type { MessageOf } from '@/core/types/chat'

/** Creates the common fields of the assistant's messages. Messages with a card override the type. */
export const commonParams = () => ({
  _id: randomUUID(),
  createdAt: new Date().toISOString(),
  user: TAVI_RO_BOT,
  type: 'MISC' as const,
  senderInfo: { senderId: 'CHATBOT_ID' },
  processedTransactions: [],
})

const createTextReply = (text: TranslationKey): [MessageOf<'MISC'>] => [{ ...commonParams(), text }]

/** Creates the replies that have no card. Each call returns new messages, so that no two have the same id. */
export const MESSAGE_RESPONSE = () => ({
  WELCOME: createTextReply('messagesReply.initMessage'),
  MISC: createTextReply('messagesReply.miscReply'),
  /** Replies to "never mind", and to a correction that names the recorded amount. */
  NOTHING_CHANGED: createTextReply('messagesReply.nothingChanged'),
  INVALID_AMOUNT: createTextReply('messagesReply.invalidAmount'),
  /** The following replies refuse requests in the global chat, which has no profile and so no transactions. */
  CANT_ADD_TRANSACTION: createTextReply('messagesReply.cantAddTransaction'),
  CANT_ADD_INCOME: createTextReply('messagesReply.cantAddIncome'),
  CANT_SEND_MONEY: createTextReply('messagesReply.cantAddSendMoney'),
  CANT_SPLIT_BILL: createTextReply('messagesReply.cantAddSplitBill'),
  CANT_SHOW_HISTORY: createTextReply('messagesReply.cantShowHistory'),
  CANT_SHOW_REPORT: createTextReply('messagesReply.cantShowReport'),
})
