import { client } from '@/core/server/client'
import { ServerError } from '@/core/server/ServerError'
import type { BudgetJar } from '@/core/types/jar'
import { findDifferences } from '@/data/shared/findDifferences'
import { getPendingFields, sendEdit } from '@/data/shared/sendEdit'
import { UPDATE_BUDGET_JARS } from './documents'
import { type JarField, type JarFields, toJarFields } from './jarFields'

export interface JarsUpdate {
  /** All six jars. */
  budgetJars: readonly BudgetJar[]
  /** The fields that the screen can change. */
  shown: readonly JarField[]
  /** These fields as they were before the user changed them. */
  read: JarFields
}

const toInput = ({ _id, type, amount, incomeAutoSplitPercent, lowBudgetThreshold }: BudgetJar) => ({
  _id,
  type,
  amount,
  incomeAutoSplitPercent,
  lowBudgetThreshold: {
    amount: lowBudgetThreshold.amount,
    isReminded: lowBudgetThreshold.isReminded,
  },
})

/**
 * Saves the jars of a profile. The request always contains all six jars, but our server only changes the edited
 * fields. Transactions change the amount of a jar, too. So an edited amount is only saved if the jar still has an
 * amount that the user has seen.
 */
export function updateServerJars(
  accountProfileId: string,
  currency: string,
  { budgetJars, shown, read }: JarsUpdate,
) {
  const record = `jars/${accountProfileId}` as const
  const editedValues = toJarFields(budgetJars, shown)
  const knownVersions = [read, ...getPendingFields<JarFields>(record)]
  return sendEdit<JarFields, void>({
    record,
    changes: findDifferences(editedValues, [read]),
    findRevertedFields: (pending) => findDifferences(editedValues, pending),
    async request(fields, extensions) {
      const amounts = (Object.keys(fields) as (keyof JarFields)[])
        .filter((name) => name.endsWith(' amount'))
        .map((name) => [name, knownVersions.map((version) => version[name])])
      const { updateBudgetJars } = await client.request(
        UPDATE_BUDGET_JARS,
        { accountProfileId, currency, budgetJars: budgetJars.map(toInput) },
        { ...extensions, replaces: Object.fromEntries(amounts) },
      )
      if (!updateBudgetJars?.isSuccess) throw new ServerError('The server has changed nothing')
    },
    retry: false,
  })
}
