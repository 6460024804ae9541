import type { JarType } from '@/core/constants/categories'
import type { BudgetJar } from '@/core/types/jar'

const FIELD_GETTERS = {
  amount: ({ amount }: BudgetJar) => amount,
  threshold: ({ lowBudgetThreshold }: BudgetJar) => lowBudgetThreshold.amount,
  isReminded: ({ lowBudgetThreshold }: BudgetJar) => lowBudgetThreshold.isReminded,
}

/** A value of a jar that a screen can change. */
export type JarField = keyof typeof FIELD_GETTERS | 'percent'

/**
 * The values of the six jars by the names that the server uses, such as "play amount". The percentages are one field,
 * because two separate edits might not add up to 100.
 */
export type JarFields = {
  [Field in `${JarType} ${keyof typeof FIELD_GETTERS}`]?: number | boolean
} & { percent?: Record<string, number> }

export const toJarFields = (jars: readonly BudgetJar[], fields: readonly JarField[]): JarFields =>
  Object.fromEntries(
    fields.flatMap((field): [string, unknown][] =>
      field === 'percent'
        ? [[field, Object.fromEntries(jars.map((jar) => [jar.type, jar.incomeAutoSplitPercent]))]]
        : jars.map((jar) => [`${jar.type} ${field}`, FIELD_GETTERS[field](jar)]),
    ),
  )
