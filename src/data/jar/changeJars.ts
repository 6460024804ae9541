import { client } from '@/core/server/client'
import { ServerError } from '@/core/server/ServerError'
import type { BudgetJar } from '@/core/types/jar'
import { sendChange } from '@/data/shared/sendChange'
import { UPDATE_BUDGET_JARS } from './documents'
import {
  findJarChanges,
  type JarField,
  type JarFields,
  toJarFields,
  toJarInputs,
} from './jarFields'

export interface JarsUpdate {
  /** All six, the unchanged ones as they were read. */
  budgetJars: readonly BudgetJar[]
  /** What the screen changes in them. */
  shown: readonly JarField[]
  /** What the screen knows that the server may have: as it was read, and as it was sent from there since. */
  before: readonly JarFields[]
}

/**
 * Saves the jars of a profile, always all of them. Our server hears what is changed, and from which values: a jar
 * that holds none of them by then keeps its money.
 */
export function changeJars(
  accountProfileId: string,
  currency: string,
  { budgetJars, shown, before }: JarsUpdate,
) {
  return sendChange<JarFields, void>({
    thing: `jars/${accountProfileId}`,
    choose: (tried) => findJarChanges(toJarFields(budgetJars, shown), [...before, ...tried]),
    async request(changes, order, tried, made) {
      const known = (name: string) =>
        [...before, ...tried, ...made].flatMap((fields) => fields[name] ?? [])
      const replaces = Object.fromEntries(Object.keys(changes).map((name) => [name, known(name)]))
      // Other servers take all that is sent, also what another screen of this app has changed meanwhile.
      const jars = toJarInputs(budgetJars, Object.assign({}, ...made, changes))
      const variables = { accountProfileId, currency, budgetJars: jars }
      const { updateBudgetJars } = await client.request(UPDATE_BUDGET_JARS, variables, {
        ...order,
        replaces,
      })
      if (!updateBudgetJars?.isSuccess) throw new ServerError('The server has changed nothing')
    },
    retry: false,
  })
}
