import { findCorrectedType } from '@/chat/understand/findCorrectedType'
import { findNamedTransaction } from '@/chat/understand/findNamedTransaction'
import { findSingleIntent } from '@/chat/understand/findSingleIntent'
import type { IntentType } from '@/chat/understand/intents'
import { convertToPeriodKey } from '@/chat/understand/periodNames'
import { removeFillerWords } from '@/chat/understand/removeFillerWords'
import { findNumbers } from '@/core/analysis/findNumbers'
import { isModelLoaded } from '@/core/analysis/loadModel'
import { TextPieces } from '@/core/analysis/textPieces'
import { isTranslationOf } from '@/core/translation/isTranslationOf'
import type { TranslationKey } from '@/core/translation/keys'
import TranslateService from '@/core/translation/TranslateService'
import type { Transaction } from '@/core/types/transaction'

/** The available actions, by the translation key of their label. */
const actions = new Map<TranslationKey, () => void>()

/**
 * Lets the user run an action by typing or saying its label. Returns a function that unregisters
 * the action.
 */
export function registerTextAction(label: TranslationKey, run: () => void) {
  actions.set(label, run)
  return () => {
    // Another card may have registered the same label since.
    if (actions.get(label) === run) actions.delete(label)
  }
}

interface SelectableRow {
  /** Returns the current data of the transaction. */
  read: () => Transaction
  open: () => void
}

/** The visible rows of a list from which the user has to choose a transaction. */
const selectableRows = new Set<SelectableRow>()

/**
 * Lets the user open a row by typing or saying the transaction's name and amount. Returns a
 * function that unregisters the row.
 */
export function registerTransactionRow(row: SelectableRow) {
  selectableRows.add(row)
  return () => void selectableRows.delete(row)
}

function openNamedRow(text: string): boolean {
  const transactions = [...selectableRows].map(({ read, open }) => ({ ...read(), open }))
  const namedTransaction = findNamedTransaction(text, transactions)
  namedTransaction?.open()
  return namedTransaction !== undefined
}

/**
 * Buttons that change the type of a payment immediately. A text only runs them if it states the new
 * type. The question "This is an income?" does not.
 */
const CORRECTED_TYPES: Partial<Record<TranslationKey, ReturnType<typeof findCorrectedType>>> = {
  'messagesReply.notTypeIncome': 'INCOME',
  'messagesReply.notTypeExpense': 'EXPENSE',
}

/**
 * Matches the part of a transaction that the user asks to change. `\b` keeps "cottage" from
 * matching "tag".
 */
const CHANGE_NAMES: Partial<Record<IntentType, RegExp>> = {
  CHANGE_CATEGORY: /categor|danh m[uụ]c/i,
  ADD_TAGS: /\btags?\b|thẻ|nhãn|(them|doi|sua) the\b/i,
  EDIT_NOTE: /\bnotes?\b|ghi ch[uú]/i,
}

/** Returns the change that a text asks for, such as "Change the category to food". */
function findRequestedChange(text: string): IntentType | undefined {
  const intent = findSingleIntent(text)
  return intent && CHANGE_NAMES[intent]?.test(text.normalize('NFC')) ? intent : undefined
}

/** Whether a text asks for a change on a card. Until the model's weights have loaded, this is a guess. */
export function isChangeRequest(text: string): boolean {
  if (isModelLoaded()) return findRequestedChange(text) !== undefined
  const normalizedText = text.normalize('NFC')
  // "Name tag 5k" contains "tag" but is a payment.
  const isPayment = findNumbers(new TextPieces(normalizedText)).length > 0
  return !isPayment && Object.values(CHANGE_NAMES).some((name) => name.test(normalizedText))
}

function createChangeMatcher(text: string): (key: TranslationKey) => boolean {
  const intent = findRequestedChange(text)
  if (!intent) return () => false
  return (key) => findSingleIntent(TranslateService.translate(key, { lng: 'en' })) === intent
}

/**
 * Returns a function that checks whether a text matches the label of an action. For example, "This
 * month, please" matches "This month".
 */
function createLabelMatcher(text: string): (key: TranslationKey) => boolean {
  const variants = [text, removeFillerWords(text)]
  const period = convertToPeriodKey(text)
  const type = findCorrectedType(text)
  return (key) =>
    CORRECTED_TYPES[key]
      ? CORRECTED_TYPES[key] === type
      : key === period || variants.some((variant) => isTranslationOf(key, variant))
}

/**
 * Runs the action whose label the user has typed or said, or the change that the text asks for.
 * Otherwise, opens the row that the text names. Returns false if nothing matches.
 */
export function runTextAction(text: string): boolean {
  const labels = [...actions.keys()]
  const label =
    labels.length > 0
      ? (labels.findLast(createLabelMatcher(text)) ?? labels.find(createChangeMatcher(text)))
      : undefined
  if (!label) return openNamedRow(text)
  actions.get(label)?.()
  return true
}
