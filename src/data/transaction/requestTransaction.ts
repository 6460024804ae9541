import { castToRecord } from '@/core/server/castToRecord'
import { client } from '@/core/server/client'
import type { VariablesOf } from '@/core/server/graphql'
import { GET_TRANSACTION_DETAIL } from './documents'
import type { TransactionDetail } from './serverTransaction'

/** Loads a transaction and its edit history from the server. Returns null if the transaction does not exist. */
export async function requestTransaction(variables: VariablesOf<typeof GET_TRANSACTION_DETAIL>) {
  const { transactionDetail } = await client.request(GET_TRANSACTION_DETAIL, variables)
  return castToRecord<TransactionDetail | null>(transactionDetail)
}
