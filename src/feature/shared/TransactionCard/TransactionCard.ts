import { Group } from './Group'
import { Personal } from './Personal'

/** A transaction as a row of a list: `Group` in a group's profile, `Personal` in any other. */
export const TransactionCard = { Personal, Group } as const
