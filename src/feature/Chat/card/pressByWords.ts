import { findCorrectedType } from '@/chat/understand/findCorrectedType'
import { findNamedTransaction } from '@/chat/understand/findNamedTransaction'
import type { IntentType } from '@/chat/understand/intents'
import { toPeriodName } from '@/chat/understand/periodNames'
import { readWish } from '@/chat/understand/readWish'
import { withoutCourtesy } from '@/chat/understand/withoutCourtesy'
import { findNumbers } from '@/core/reading/findNumbers'
import { hasWeights } from '@/core/reading/learnedWeights'
import { Pieces } from '@/core/reading/pieces'
import { isTextOf } from '@/core/translation/isTextOf'
import type { TranslationKey } from '@/core/translation/keys'
import TranslateService from '@/core/translation/TranslateService'
import type { Transaction } from '@/core/types/transaction'

/** What can be answered now, by the keys of the chips' texts. */
const answers = new Map<TranslationKey, () => void>()

/** Lets an answer be given by its words, until the returned function is called. */
export function offerByWords(label: TranslationKey, answer: () => void) {
  answers.set(label, answer)
  return () => {
    // Another card may offer the same by now.
    if (answers.get(label) === answer) answers.delete(label)
  }
}

interface OfferedRow {
  /** Returns the transaction as the row shows it. */
  read: () => Transaction
  open: () => void
}

/** The visible rows of the list that the user has to choose from. */
const rows = new Set<OfferedRow>()

/** Lets the user choose a row by its name and amount, until the returned function is called. */
export function offerRow(row: OfferedRow) {
  rows.add(row)
  return () => void rows.delete(row)
}

function openRow(said: string): boolean {
  const shown = [...rows].map(({ read, open }) => ({ ...read(), open }))
  const named = findNamedTransaction(said, shown)
  named?.open()
  return named !== undefined
}

/** These change a record at once, so that their words must be no question: "This is an income?" */
const TYPES: Partial<Record<TranslationKey, ReturnType<typeof findCorrectedType>>> = {
  'messagesReply.notTypeIncome': 'INCOME',
  'messagesReply.notTypeExpense': 'EXPENSE',
}

/** What else cards offer to change, by its name: "cottage" has a "tag" in it, too. */
const CHANGES: Partial<Record<IntentType, RegExp>> = {
  CHANGE_CATEGORY: /categor|danh m[uụ]c/i,
  ADD_TAGS: /\btags?\b|thẻ|nhãn|(them|doi|sua) the\b/i,
  EDIT_NOTE: /\bnotes?\b|ghi ch[uú]/i,
}

/** What a card is asked to change: "Change the category to food". */
function findWish(said: string): IntentType | undefined {
  const wish = readWish(said)
  return wish && CHANGES[wish]?.test(said.normalize('NFC')) ? wish : undefined
}

/** Whether a card is asked to change something. Without the weights it may be so. */
export function asksForChange(said: string): boolean {
  if (hasWeights()) return findWish(said) !== undefined
  const text = said.normalize('NFC')
  // "Name tag 5k" is a payment.
  const isPayment = findNumbers(new Pieces(text)).length > 0
  return !isPayment && Object.values(CHANGES).some((name) => name.test(text))
}

function findChange(said: string): (key: TranslationKey) => boolean {
  const wish = findWish(said)
  if (!wish) return () => false
  return (key) => readWish(TranslateService.translate(key, { lng: 'en' })) === wish
}

/** "This month, please" */
function findAnswer(said: string): (key: TranslationKey) => boolean {
  const words = [said, withoutCourtesy(said)]
  const period = toPeriodName(said)
  const type = findCorrectedType(said)
  return (key) =>
    TYPES[key] ? TYPES[key] === type : key === period || words.some((text) => isTextOf(key, text))
}

/**
 * Presses the chip whose words, or what they ask for, are typed or said, or the row that they name. Returns whether
 * there is one.
 */
export function pressByWords(said: string): boolean {
  const offered = [...answers.keys()]
  const label =
    offered.length > 0
      ? (offered.findLast(findAnswer(said)) ?? offered.find(findChange(said)))
      : undefined
  if (!label) return openRow(said)
  answers.get(label)?.()
  return true
}
