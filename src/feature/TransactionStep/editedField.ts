import type { Transaction } from '@/core/types/transaction'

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
