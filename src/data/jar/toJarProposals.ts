import type { JarProposal } from '@/core/money/jarSplit'
import type { ResultOf } from '@/core/server/graphql'
import { toRecord } from '@/core/server/toRecord'
import type { JAR_BUDGETING } from './documents'

export const toJarProposals = ({ incomeJarBudgeting }: ResultOf<typeof JAR_BUDGETING>) =>
  toRecord<JarProposal[]>(incomeJarBudgeting ?? [])
