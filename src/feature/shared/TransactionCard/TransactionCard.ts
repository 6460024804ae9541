import { Group } from './Group'
import { Personal } from './Personal'

/**
 * The rows for a list of transactions. Use `Group` in profiles of groups, and `Personal` in all
 * others.
 */
export const TransactionCard = { Personal, Group } as const
