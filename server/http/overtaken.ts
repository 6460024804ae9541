import type { Account } from '../accounts/account.ts'
import { defineCollection } from '../base/collection.ts'
import type { Extensions } from '../base/extensions.ts'
import { refuse } from '../base/refusal.ts'
import { idFrom } from '../base/secrets.ts'

/** Changes after which the same person has asked for another one of the same thing. */
const overtaken = defineCollection<{ _id: string }, never>({
  name: 'overtaken',
  indexes: [],
  audience: () => [],
})

/** A change that was long on its way does not take the place of a later one. */
export function keepOrder(caller: Account, { changeId, overtakes = [] }: Extensions) {
  if (changeId && overtaken.get(idFrom(caller._id, changeId))) refuse('Overtaken')
  for (const id of overtakes) overtaken.put({ _id: idFrom(caller._id, id) })
}
