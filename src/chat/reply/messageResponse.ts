import { TAVI_RO_BOT } from '@/core/constants/assistant'
import { randomUUID } from '@/core/platform/randomId'
import type { TranslationKey } from '@/core/translation/keys'
import type { MessageOf } from '@/core/types/chat'

/** Returns the fields that all messages of the assistant have in common. Messages with a card override `type`. */
export const commonParams = () => ({
  _id: randomUUID(),
  createdAt: new Date().toISOString(),
  user: TAVI_RO_BOT,
  type: 'MISC' as const,
  senderInfo: { senderId: 'CHATBOT_ID' },
  processedTransactions: [],
})

const createTextReply = (text: TranslationKey): [MessageOf<'MISC'>] => [{ ...commonParams(), text }]

/** Creates the assistant's replies without a card. This is a function, because every message needs a new id. */
export const MESSAGE_RESPONSE = () => ({
  WELCOME: createTextReply('messagesReply.initMessage'),
  MISC: createTextReply('messagesReply.miscReply'),
  /** The reply to "never mind", and to a correction that repeats the recorded amount. */
  NOTHING_CHANGED: createTextReply('messagesReply.nothingChanged'),
  INVALID_AMOUNT: createTextReply('messagesReply.invalidAmount'),
  /**
   * The following replies refuse requests in the global chat. It belongs to no profile, so it has no transactions.
   */
  CANT_ADD_TRANSACTION: createTextReply('messagesReply.cantAddTransaction'),
  CANT_ADD_INCOME: createTextReply('messagesReply.cantAddIncome'),
  CANT_SEND_MONEY: createTextReply('messagesReply.cantAddSendMoney'),
  CANT_SPLIT_BILL: createTextReply('messagesReply.cantAddSplitBill'),
  CANT_SHOW_HISTORY: createTextReply('messagesReply.cantShowHistory'),
  CANT_SHOW_REPORT: createTextReply('messagesReply.cantShowReport'),
})
