import { Group } from './Group'
import { Personal } from './Personal'

/** A transaction in a list: `Group` in a group's profile, `Personal` in all others. */
export const TransactionCard = { Personal, Group } as const
