import type { CardChange } from '@/chat/act/useTransactionChanges'
import type { TranslationKey } from '@/core/translation/keys'
import type { Transaction } from '@/core/types/transaction'

export interface ActionButton {
  /** Said in the user's name when the change is made. */
  label: TranslationKey
  action: CardChange['updateType'] | 'type' | 'kept-type' | 'info' | 'split-bill' | 'view-budget'
}

interface Place {
  isGroup: boolean
  /** The profile is on the server. */
  isPaidRole: boolean
  /** In a group others may only tag what the user has recorded. */
  isOwn: boolean
}

const CATEGORY: ActionButton = { label: 'messagesReply.changeCategory', action: 'category' }
const VIEW_BUDGET: ActionButton = {
  label: 'messagesReply.viewCurrentBudget',
  action: 'view-budget',
}
const BUDGETS: ActionButton = { label: 'messagesReply.changeJarBudgeting', action: 'budgets' }
const INFO: ActionButton = { label: 'messagesReply.changeInfo', action: 'info' }
const MEMBERS: ActionButton = { label: 'messagesReply.changeMember', action: 'split-bill' }

const typeButton = ({ type }: Transaction): ActionButton => ({
  label: type === 'INCOME' ? 'messagesReply.notTypeExpense' : 'messagesReply.notTypeIncome',
  action: 'type',
})

/** "That's an expense" is said of one as well. */
const keptTypeButton = ({ type }: Transaction): ActionButton => ({
  label: type === 'INCOME' ? 'messagesReply.notTypeIncome' : 'messagesReply.notTypeExpense',
  action: 'kept-type',
})

const tagButton = ({ tags }: Transaction): ActionButton => ({
  label: tags.length ? 'messagesReply.changeTags' : 'messagesReply.addTags',
  action: 'tags',
})

const noteButton = ({ description }: Transaction): ActionButton => ({
  label: description ? 'messagesReply.changeNote' : 'messagesReply.addNote',
  action: 'description',
})

/** What a thread can be opened for. */
export const QUICK_ACTIONS: Record<'ADD_TAGS' | 'CHANGE_CATEGORY', ActionButton> = {
  ADD_TAGS: { label: 'messagesReply.addTags', action: 'tags' },
  CHANGE_CATEGORY: CATEGORY,
}

/** What can be changed in a transaction from its card. */
export function actionButtons(transaction: Transaction, place: Place): ActionButton[] {
  const tags = tagButton(transaction)
  if (place.isGroup) {
    if (!place.isOwn) return [tags]
    return transaction.type === 'SEND_MONEY'
      ? [noteButton(transaction), tags]
      : [INFO, tags, MEMBERS]
  }
  const type = transaction.isChangedType ? [] : [typeButton(transaction)]
  // Only the server's profiles have jars.
  return place.isPaidRole && transaction.type === 'INCOME'
    ? [...type, VIEW_BUDGET, CATEGORY, tags, BUDGETS]
    : [...type, CATEGORY, tags]
}

/** A changed type has no chip any more. What was changed by words is changed back in the same way. */
export function wordsOnlyButtons(transaction: Transaction, { isGroup }: Place): ActionButton[] {
  if (isGroup) return []
  const kept = keptTypeButton(transaction)
  return transaction.isChangedType ? [typeButton(transaction), kept] : [kept]
}
