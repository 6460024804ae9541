import type { JarProposal } from '@/core/money/jarSplit'
import type { ResultOf } from '@/core/server/graphql'
import type { JAR_BUDGETING } from './documents'

/** The server leaves none of the fields open that its schema could. */
export const toProposal = ({ incomeJarBudgeting }: ResultOf<typeof JAR_BUDGETING>) =>
  (incomeJarBudgeting ?? []) as JarProposal[]
