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

/**
 * Lets the user confirm the current type, for example by typing "That's an expense" about an
 * expense.
 */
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

/** The actions that run when the user opens a thread with a quick reply in the main chat. */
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
 * Returns the actions that have no chip, but run when the user types their label. For example, a
 * chip changes the type only once, but the user can change it back by text.
 */
export function getTextOnlyActions(
  transaction: Transaction,
  { isGroup }: TransactionContext,
): ActionButton[] {
  if (isGroup) return []
  const sameTypeButton = createSameTypeButton(transaction)
  return transaction.isChangedType
    ? [createTypeButton(transaction), sameTypeButton]
    : [sameTypeButton]
}
