import { type ChangeOrder, sendChange, type Thing } from './sendChange'

interface Creation<Given extends object, Made> {
  /** Names what is wished for, the same whenever it is asked for again. */
  thing: Thing
  /** By which it is known again on the server. */
  given: Given
  /** Looks for what one of the earlier tries has made. */
  find: (tried: readonly Partial<Given>[]) => Promise<Made | undefined>
  create: (order: ChangeOrder) => Promise<Made>
}

/**
 * Lets the server make something, once: who got no answer asks again, maybe after a restart. Ours knows the earlier
 * tries by their ids. Others do not, so what may be there already is first looked for.
 */
export function createOnce<Given extends object, Made>({
  thing,
  given,
  find,
  create,
}: Creation<Given, Made>) {
  return sendChange<Given, Made>({
    thing,
    choose: () => given,
    async request(_given, order, tried, made) {
      // Who asks again while the first try is still on its way wants no second one.
      const earlier = [...tried, ...made]
      return (earlier.length && (await find(earlier))) || create(order)
    },
  })
}
