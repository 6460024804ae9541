/*
 * Takes the jar proposals out of the server's answer, as an empty list if it has none.
 */
import type { JarProposal } from '@/core/money/jarSplit'
import { castToRecord } from '@/core/server/castToRecord'
import type { ResultOf } from '@/core/server/graphql'
import type { JAR_BUDGETING } from './documents'

export const toJarProposals = ({ incomeJarBudgeting }: ResultOf<typeof JAR_BUDGETING>) =>
  castToRecord<JarProposal[]>(incomeJarBudgeting ?? [])
