/*
 * Merges the operation maps of the features into two tables, divided by whether the caller may be
 * undefined. A feature that serves both kinds of caller, such as notices, exports two maps. Names
 * must be unique within a table, because a later spread silently replaces an earlier operation of
 * the same name.
 */
import type { Account } from './accounts/account.ts'
import { accountOperations } from './accounts/operations.ts'
import type { Extensions } from './base/extensions.ts'
import { chatOperations } from './chat/operations.ts'
import { currencyOperations } from './currencies/exchangeRates.ts'
import { jarOperations } from './jars/operations.ts'
import { noticeOperations, ratingOperations } from './notices/operations.ts'
import { pageOperations } from './pages/operations.ts'
import { pinOperations } from './pins/operations.ts'
import { profileOperations, profileTypeOperations } from './profiles/operations.ts'
import { reportOperations } from './reports/operations.ts'
import { transactionOperations } from './transactions/operations.ts'

/**
 * Each operation has its own argument type. Declaring the arguments as never lets them all fit one
 * record, but code that calls through the table must cast the arguments.
 */
type Operations<Caller> = Record<
  string,
  (args: never, caller: Caller, extensions: Extensions) => unknown
>

/** The GraphQL operations that can be called without an account. */
export const publicOperations: Operations<Account | undefined> = {
  ...currencyOperations,
  ...pageOperations,
  ...profileTypeOperations,
  ...ratingOperations,
}

/** The GraphQL operations that require an account. Each of them receives the signed-in account as `caller`. */
export const authenticatedOperations: Operations<Account> = {
  ...accountOperations,
  ...chatOperations,
  ...jarOperations,
  ...noticeOperations,
  ...pinOperations,
  ...profileOperations,
  ...reportOperations,
  ...transactionOperations,
}
