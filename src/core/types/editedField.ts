import type { JarShare, Transaction } from './transaction'

export interface CategoryEdit {
  isIncome?: boolean
  category: string
}

export interface TagsEdit {
  isIncome?: boolean
  isSendMoney?: boolean
  /** Their names. */
  tagsAdded: readonly string[]
}

export interface JarsEdit {
  isIncome?: boolean
  /** The whole income. */
  budgets: Transaction
}

export interface NoteEdit {
  description?: string | null
  isChangeDescription: true
}

/** What an opener of the sheet passes as `params`: the one field to change, and what its step has to know. */
export type TransactionField = CategoryEdit | TagsEdit | JarsEdit | NoteEdit

/** What has become of it: a category or a note, tags, or jars. */
export type EditedValue = string | readonly string[] | readonly JarShare[]
