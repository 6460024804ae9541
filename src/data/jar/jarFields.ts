import type { BudgetJar } from '@/core/types/jar'

const READ = {
  amount: ({ amount }: BudgetJar) => amount,
  threshold: ({ lowBudgetThreshold }: BudgetJar) => lowBudgetThreshold.amount,
  isReminded: ({ lowBudgetThreshold }: BudgetJar) => lowBudgetThreshold.isReminded,
  percent: ({ incomeAutoSplitPercent }: BudgetJar) => incomeAutoSplitPercent,
}

/** What can be changed in a jar. */
export type JarField = keyof typeof READ

/** Values of the six jars, by the names under which our server hears what is changed: "play amount". */
export type JarFields = Record<string, number | boolean>

export const toJarFields = (jars: readonly BudgetJar[], fields: readonly JarField[]): JarFields =>
  Object.fromEntries(
    jars.flatMap((jar) => fields.map((field) => [`${jar.type} ${field}`, READ[field](jar)])),
  )

/** What is wanted otherwise than the server may have it, in one of its versions. */
export function findJarChanges(
  wanted: JarFields,
  versions: readonly Partial<JarFields>[],
): JarFields {
  const changed = Object.entries(wanted).filter(([name, value]) =>
    versions.some((version) => name in version && version[name] !== value),
  )
  // The six percentages are one wish: parts of two would not make a whole.
  const isNewSplit = changed.some(([name]) => name.endsWith(' percent'))
  return isNewSplit ? wanted : Object.fromEntries(changed)
}

/** The jars as the server takes them, with these values in the place of their own. */
export const toJarInputs = (jars: readonly BudgetJar[], values: Partial<JarFields>) =>
  jars.map(({ _id, type, amount, incomeAutoSplitPercent, lowBudgetThreshold }) => {
    const present = <Value>(field: JarField, own: Value) =>
      (values[`${type} ${field}`] ?? own) as Value
    return {
      _id,
      type,
      amount: present('amount', amount),
      incomeAutoSplitPercent: present('percent', incomeAutoSplitPercent),
      lowBudgetThreshold: {
        amount: present('threshold', lowBudgetThreshold.amount),
        isReminded: present('isReminded', lowBudgetThreshold.isReminded),
      },
    }
  })
