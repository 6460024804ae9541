import { client } from '@/core/server/client'
import type { ResultOf } from '@/core/server/graphql'
import { toRecord } from '@/core/server/toRecord'
import { sendChange } from '@/data/shared/sendChange'
import { UPDATE_TRANSACTION } from './documents'
import { type Edit, findChanges, findTakenBack } from './findChanges'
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
  const wish = { ...edit, transaction }
  const { read } = edit
  const changes = findChanges(wish)

  const { updateTransaction } = await sendChange<
    TransactionInput,
    ResultOf<typeof UPDATE_TRANSACTION>
  >({
    thing: `transaction/${id}`,
    choose: (tried) => ({ ...findTakenBack(wish, tried), ...changes }),
    // Money that was sent names its recipient in every change.
    isWhole: read?.type === 'SEND_MONEY',
    async request(wanted, order, ...sent) {
      const known = read && { id, isGroup, read, tried: sent.flat() }
      const present = known ? await ontoPresent(known, changes, wanted) : changes
      const variables = {
        id,
        transaction: { ...present, isGroup, accountProfileId },
        isFromChat,
        chatHistoryId,
      }
      return client.request(UPDATE_TRANSACTION, variables, order)
    },
  })
  return toRecord<WrittenTransaction | null>(updateTransaction)
}
