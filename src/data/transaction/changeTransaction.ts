import { client } from '@/core/server/client'
import type { ResultOf } from '@/core/server/graphql'
import { toRecord } from '@/core/server/toRecord'
import { sendChange } from '@/data/shared/sendChange'
import { UPDATE_TRANSACTION } from './documents'
import { type Edit, findChanges, versionsOf } from './findChanges'
import { ontoPresent } from './ontoPresent'
import type { TransactionInput, WrittenTransaction } from './serverTransaction'

export interface TransactionUpdate extends Edit {
  id: string
  /** The first message of the chat thread in which it was asked for. */
  chatHistoryId?: string
}

/** Changes a transaction of the server. Without what was read, all that is given is sent. */
export async function changeTransaction({
  id,
  chatHistoryId,
  isFromChat,
  ...edit
}: TransactionUpdate & { isFromChat: boolean }) {
  // These say where it is, and change nothing.
  const { isGroup, accountProfileId, ...transaction } = edit.transaction
  const { updateTransaction } = await sendChange<
    TransactionInput,
    ResultOf<typeof UPDATE_TRANSACTION>
  >({
    thing: `transaction/${id}`,
    prepare(tried, made) {
      if (!edit.read) return transaction
      const versions = versionsOf(edit.read, tried)
      const changes = findChanges({ ...edit, transaction }, versions)
      return ontoPresent({ id, isGroup, versions, made }, changes)
    },
    request: (changes, order) =>
      client.request(
        UPDATE_TRANSACTION,
        {
          id,
          transaction: { ...changes, isGroup, accountProfileId },
          isFromChat,
          chatHistoryId,
        },
        order,
      ),
  })
  return toRecord<WrittenTransaction | null>(updateTransaction)
}
