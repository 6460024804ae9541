import type { JarType } from '@/core/constants/categories'
import type { BudgetJar } from '@/core/types/jar'

const READ = {
  amount: ({ amount }: BudgetJar) => amount,
  threshold: ({ lowBudgetThreshold }: BudgetJar) => lowBudgetThreshold.amount,
  isReminded: ({ lowBudgetThreshold }: BudgetJar) => lowBudgetThreshold.isReminded,
}

/** What a screen can change in the jars. */
export type JarField = keyof typeof READ | 'percent'

/**
 * Values of the six jars by the names that the server knows, such as "play amount". The percentages are one field: parts of
 * two edits would not add up to 100.
 */
export type JarFields = {
  [Field in `${JarType} ${keyof typeof READ}`]?: number | boolean
} & { percent?: Record<string, number> }

export const toJarFields = (jars: readonly BudgetJar[], fields: readonly JarField[]): JarFields =>
  Object.fromEntries(
    fields.flatMap((field): [string, unknown][] =>
      field === 'percent'
        ? [[field, Object.fromEntries(jars.map((jar) => [jar.type, jar.incomeAutoSplitPercent]))]]
        : jars.map((jar) => [`${jar.type} ${field}`, READ[field](jar)]),
    ),
  )
