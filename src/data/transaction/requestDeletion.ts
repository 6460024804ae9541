import { client } from '@/core/server/client'
import type { ResultOf } from '@/core/server/graphql'
import { getPendingFields, sendEdit } from '@/data/shared/sendEdit'
import { DELETE_TRANSACTION } from './documents'

/** Deletes a transaction from the server. In the answer, `isSuccess` is false if another user had already deleted it. */
export function requestDeletion(id: string, isFromChat: boolean) {
  const record = `transaction/${id}` as const
  let isRepeated = getPendingFields<{ isDeleted: true }>(record).some(({ isDeleted }) => isDeleted)
  return sendEdit<{ isDeleted: true }, ResultOf<typeof DELETE_TRANSACTION>>({
    record,
    changes: { isDeleted: true },
    async request(_fields, extensions) {
      const hasLostAnswer = isRepeated
      isRepeated = true
      const answer = await client.request(DELETE_TRANSACTION, { id, isFromChat }, extensions)
      // The first attempt deleted the transaction, but its answer was lost. Report the repeated attempt as successful.
      if (hasLostAnswer && answer.deleteTransaction) answer.deleteTransaction.isSuccess = true
      return answer
    },
  })
}
