import type { JarShare, Transaction } from './transaction'

export interface CategoryEdit {
  isIncome?: boolean
  category: string
}

export interface TagsEdit {
  isIncome?: boolean
  isSendMoney?: boolean
  /** The names of the selected tags. */
  tagsAdded: readonly string[]
}

export interface JarsEdit {
  isIncome?: boolean
  /** The complete income, because splitting it needs its amount and currency. */
  budgets: Transaction
}

export interface NoteEdit {
  description?: string | null
  isChangeDescription: true
}

/** The params of the edit sheet. Each type edits one field of a transaction. */
export type TransactionFieldEdit = CategoryEdit | TagsEdit | JarsEdit | NoteEdit

/** The result of the edit sheet: a category or note, a list of tags, or a list of jars. */
export type EditedValue = string | readonly string[] | readonly JarShare[]
