import { accountMethods } from './accounts/methods.ts'
import type { Method } from './ddp/session.ts'
import { pictureMethods } from './http/methods.ts'

/** The methods that clients can call over the live connection, by name. */
export const liveMethods: ReadonlyMap<string, Method> = new Map(
  Object.entries({ ...accountMethods, ...pictureMethods }),
)
