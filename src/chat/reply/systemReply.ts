import { TAVI_RO_BOT } from '@/core/constants/assistant'
import type { LabelKey } from '@/core/translation/keys'
import type { ChatPayloads } from '@/core/types/chatPayloads'

/** A template is copied into a new message, which adds its id, its time and what its card shows. */
const template = <Type extends keyof ChatPayloads>(type: Type, text: LabelKey = '') => ({
  type,
  text,
  user: TAVI_RO_BOT,
  processedTransactions: [],
})

/** What the assistant answers with, by name. Where the text is empty, a card says it. */
export const SYSTEM_REPLY = {
  /** Of incomes and expenses alike: the payload tells which. */
  ADD_TRANSACTION: template('ADD_INCOME'),
  EDIT_TRANSACTION: template('EDIT_TRANSACTION'),
} as const
