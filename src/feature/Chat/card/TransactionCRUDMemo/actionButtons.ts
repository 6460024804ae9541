import type { CardChange } from '@/chat/act/useEditTransaction'
import type { TranslationKey } from '@/core/translation/keys'
import type { Transaction } from '@/core/types/transaction'

export interface ActionButton {
  /** The text on the button. It is also sent as the user's message. */
  label: TranslationKey
  action: CardChange['updateType'] | 'type' | 'kept-type' | 'info' | 'split-bill' | 'view-budget'
}

interface TransactionContext {
  isGroup: boolean
  /** Whether the profile is on the server. */
  isPaidRole: boolean
  /** Whether the user has recorded the transaction. In a group, other members can only change its tags. */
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

const createTypeButton = ({ type }: Transaction): ActionButton => ({
  label: type === 'INCOME' ? 'messagesReply.notTypeExpense' : 'messagesReply.notTypeIncome',
  action: 'type',
})

/** Users may also say "That's an expense" if the transaction already is one. */
const createSameTypeButton = ({ type }: Transaction): ActionButton => ({
  label: type === 'INCOME' ? 'messagesReply.notTypeIncome' : 'messagesReply.notTypeExpense',
  action: 'kept-type',
})

const createTagButton = ({ tags }: Transaction): ActionButton => ({
  label: tags.length ? 'messagesReply.changeTags' : 'messagesReply.addTags',
  action: 'tags',
})

const createNoteButton = ({ description }: Transaction): ActionButton => ({
  label: description ? 'messagesReply.changeNote' : 'messagesReply.addNote',
  action: 'description',
})

/** The actions of the quick replies in the main chat, which open the thread. */
export const QUICK_ACTIONS: Record<'ADD_TAGS' | 'CHANGE_CATEGORY', ActionButton> = {
  ADD_TAGS: { label: 'messagesReply.addTags', action: 'tags' },
  CHANGE_CATEGORY: CATEGORY,
}

/** Returns a button for each change that the user can make to a transaction. */
export function actionButtons(
  transaction: Transaction,
  context: TransactionContext,
): ActionButton[] {
  const tags = createTagButton(transaction)
  if (context.isGroup) {
    if (!context.isOwn) return [tags]
    return transaction.type === 'SEND_MONEY'
      ? [createNoteButton(transaction), tags]
      : [INFO, tags, MEMBERS]
  }
  const type = transaction.isChangedType ? [] : [createTypeButton(transaction)]
  // Only profiles on the server have jars.
  return context.isPaidRole && transaction.type === 'INCOME'
    ? [...type, VIEW_BUDGET, CATEGORY, tags, BUDGETS]
    : [...type, CATEGORY, tags]
}

/**
 * Returns actions that have no chip, so the user has to type them. For example, the type can be
 * changed by chip only once, but changed back by text.
 */
export function getTextOnlyButtons(
  transaction: Transaction,
  { isGroup }: TransactionContext,
): ActionButton[] {
  if (isGroup) return []
  const sameTypeButton = createSameTypeButton(transaction)
  return transaction.isChangedType
    ? [createTypeButton(transaction), sameTypeButton]
    : [sameTypeButton]
}
