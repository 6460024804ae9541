import type { JarType } from '@/core/constants/categories'
import type { BudgetJar } from '@/core/types/jar'

const FIELD_GETTERS = {
  amount: ({ amount }: BudgetJar) => amount,
  threshold: ({ lowBudgetThreshold }: BudgetJar) => lowBudgetThreshold.amount,
  isReminded: ({ lowBudgetThreshold }: BudgetJar) => lowBudgetThreshold.isReminded,
}

/** A field of a budget jar that the user can edit. */
export type JarField = keyof typeof FIELD_GETTERS | 'percent'

/**
 * The fields of all six jars, for example "play amount" for the amount in the jar "play". The percentages are a single
 * field: if they were edited separately, their sum might not be 100.
 */
export type JarFields = {
  [Field in `${JarType} ${keyof typeof FIELD_GETTERS}`]?: number | boolean
} & { percent?: Record<string, number> }

export const toJarFields = (
  jars: readonly BudgetJar[],
  fieldNames: readonly JarField[],
): JarFields =>
  Object.fromEntries(
    fieldNames.flatMap((field): [string, unknown][] =>
      field === 'percent'
        ? [[field, Object.fromEntries(jars.map((jar) => [jar.type, jar.incomeAutoSplitPercent]))]]
        : jars.map((jar) => [`${jar.type} ${field}`, FIELD_GETTERS[field](jar)]),
    ),
  )
