import { accountMethods } from './accounts/methods.ts'
import type { Method } from './ddp/session.ts'
import { pictureMethods } from './http/methods.ts'

/** Everything that a client can call over the live channel. */
export const methods: ReadonlyMap<string, Method> = new Map(
  Object.entries({ ...accountMethods, ...pictureMethods }),
)
