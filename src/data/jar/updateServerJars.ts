import { client } from '@/core/server/client'
import { ServerError } from '@/core/server/ServerError'
import type { BudgetJar } from '@/core/types/jar'
import { pickDifferentFields } from '@/data/shared/pickDifferentFields'
import { getPendingFields, sendEdit } from '@/data/shared/sendEdit'
import { UPDATE_BUDGET_JARS } from './documents'
import { type JarField, type JarFields, toJarFields } from './jarFields'

export interface JarsUpdate {
  /** All six jars. */
  budgetJars: readonly BudgetJar[]
  /** The fields that the user can edit on the current screen. */
  shown: readonly JarField[]
  /** The values of these fields before the user edited them. */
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
 * Saves the edited fields of a profile's jars. Transactions also change the amount in a jar, so the server only saves
 * an edited amount if the previous amount is one that the user has seen.
 */
export function updateServerJars(
  accountProfileId: string,
  currency: string,
  { budgetJars, shown: editableFields, read: previousValues }: JarsUpdate,
) {
  const record = `jars/${accountProfileId}` as const
  const editedValues = toJarFields(budgetJars, editableFields)
  const knownVersions = [previousValues, ...getPendingFields<JarFields>(record)]
  return sendEdit<JarFields, void>({
    record,
    changes: pickDifferentFields(editedValues, [previousValues]),
    findRevertedFields: (pending) => pickDifferentFields(editedValues, pending),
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
