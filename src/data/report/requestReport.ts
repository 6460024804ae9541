/*
 * Sends the report query and passes its answer on as a `WrappedReport`. Nothing is caught here, so
 * a failed request rejects and each caller handles the error.
 */
import { castToRecord } from '@/core/server/castToRecord'
import { client } from '@/core/server/client'
import type { VariablesOf } from '@/core/server/graphql'
import type { WrappedReport } from '@/core/types/report'
import { GET_TRANSACTIONS_REPORT } from './documents'

export type ReportVariables = VariablesOf<typeof GET_TRANSACTIONS_REPORT>

export async function requestReport(variables: ReportVariables): Promise<WrappedReport> {
  const answer = await client.request(GET_TRANSACTIONS_REPORT, variables)
  return castToRecord<WrappedReport>(answer)
}
