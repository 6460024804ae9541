/*
 * Reduces an edit to the fields that changed and passes them to `sendEdit`, which calls back with
 * the fields to send. Only then is the update built and requested, and the server's answer is
 * returned as a plain record or null.
 */
import { castToRecord } from '@/core/server/castToRecord'
import { client } from '@/core/server/client'
import type { ResultOf } from '@/core/server/graphql'
import { getPendingFields, sendEdit } from '@/data/shared/sendEdit'
import { buildTransactionUpdate } from './buildTransactionUpdate'
import { UPDATE_TRANSACTION } from './documents'
import {
  findRevertedFields,
  findTransactionChanges,
  type TransactionEdit,
} from './findTransactionChanges'
import type { WrittenTransaction } from './serverTransaction'
import type { TransactionFields } from './transactionFields'

export interface ServerTransactionUpdate extends TransactionEdit {
  id: string
  /** The first message of the chat thread in which the change was requested. */
  chatHistoryId?: string
}

/** Saves an edited transaction on the server. */
export async function updateServerTransaction({
  id,
  chatHistoryId,
  isFromChat,
  ...edit
}: ServerTransactionUpdate & { isFromChat: boolean }) {
  const { isGroup, accountProfileId } = edit.transaction
  // `getPendingFields` and `sendEdit` must get the same key, or the pending fields would belong to
  // another record.
  const record = `transaction/${id}` as const
  const pending = getPendingFields<TransactionFields>(record)

  const { updateTransaction } = await sendEdit<
    TransactionFields,
    ResultOf<typeof UPDATE_TRANSACTION>
  >({
    record,
    changes: findTransactionChanges(edit),
    findRevertedFields: (earlier) => findRevertedFields(edit, earlier),
    async request(fields, extensions) {
      // Built from the `fields` argument rather than from `edit`, because `sendEdit` decides what
      // each request contains. `isGroup` and `accountProfileId` are added to every request,
      // whether or not they changed.
      const update = await buildTransactionUpdate({ id, isGroup, read: edit.read, pending }, fields)
      const transaction = { ...update, isGroup, accountProfileId }
      const variables = { id, transaction, isFromChat, chatHistoryId }
      return client.request(UPDATE_TRANSACTION, variables, extensions)
    },
  })
  return castToRecord<WrittenTransaction | null>(updateTransaction)
}
