import { analyzeAmount } from '@/core/analysis/analyzeAmount'
import { analyzeText, type MessageKind } from '@/core/analysis/analyzeText'
import { getDirection } from '@/core/analysis/getDirection'
import type { Language } from '@/core/constants/languages'
import { toHundredths } from '@/core/money/hundredths'
import { EnglishParser } from './english'
import { findSharedDays } from './findSharedDays'
import type { Intent, MessagePart } from './intents'
import { splitBeforeQuestion } from './splitBeforeQuestion'
import { splitPaymentTexts } from './splitPaymentTexts'
import { VietnameseParser } from './vietnamese'

/** A longer line counts as small talk, unless it contains several payments. */
const MAX_LENGTH = 120

/** From this probability on, the intent that the model predicts replaces the one that the rules found. */
const MIN_PROBABILITY = 0.6
/**
 * From this probability on, the model can reject the intent ADD_TAGS. The rules find it too often, because words such
 * as "vintage" contain "tag".
 */
const MIN_MISC_PROBABILITY = 0.9

/**
 * Whether a text is short enough to be one of the app's own commands, such as "income" or "sửa chi tiêu" (edit
 * expenses). For these, the rules are more reliable than the model.
 */
const isCommand = (text: string, intent: MessageKind) =>
  text.trim().split(/\s+/).length <= (intent === 'HELP' ? 3 : 2)

/** Matches the number or bullet at the start of a list item, as in "1. milk 2" and "- eggs 3". */
const LIST_MARK = /^\s*(?:\d{1,2}[.)]|[-–•*])\s+(?=\D.*\d)/

/**
 * The rules find these intents by a single word. The model can overrule them, because it considers the whole
 * sentence.
 */
const BROAD =
  /^(SEND|UPDATE|DELETE|LIST|REPORT|HELP|CANCEL|TUTORIAL_ADD|ADD_TAGS|CHANGE_CATEGORY|EDIT_NOTE)/

/** Matches the texts that the card for selecting a period sends, such as "last-7-days". */
const PERIOD = /^(today|yesterday|custom|(last|this|all)-[a-z\d-]+)$/

const isPayment = ({ type }: Intent) => type === 'ADD_EXPENSE' || type === 'ADD_INCOME'

const PARSERS: Record<Language, typeof EnglishParser> = { en: EnglishParser, vi: VietnameseParser }

/**
 * Returns the intents that the rules find. Tries the rules of the user's language first. If the language is unknown,
 * starts with Vietnamese.
 */
function applyRules(text: string, language?: Language): Intent[] {
  const own = language ? PARSERS[language] : VietnameseParser
  for (const parser of new Set([own, ...Object.values(PARSERS)])) {
    const intents = parser.getAction(text)
    if (intents.length > 0) return intents
  }
  return []
}

/** Predicts whether a text reports a payment, and which other intent is the most likely. */
function predict(text: string) {
  const { isPaid, kinds } = analyzeText(text)
  const { ADD_EXPENSE, ADD_INCOME, ...others } = kinds
  const intents = Object.entries(others) as [MessageKind, number][]
  const [intent, probability] = intents.reduce((best, next) => (next[1] > best[1] ? next : best))
  // A text that reports a payment with an unclear amount has no other intent.
  const isLikelyPaid = ADD_EXPENSE + ADD_INCOME > 0.5
  return { isPaid, probability, intent: isLikelyPaid ? ('MISC' as const) : intent }
}

/**
 * Whether an intent is a special case of a more general one. For example, LIST_INCOME is a special case of LIST, and
 * TUTORIAL_ADD_INCOME of HELP.
 */
const isKindOf = ({ type }: Intent, kind: MessageKind) =>
  type.startsWith(kind.replace(/_.*/, '')) ||
  (kind === 'HELP' && type.startsWith('TUTORIAL')) ||
  (kind === 'UPDATE' && /^(ADD_TAGS|CHANGE|EDIT)/.test(type))

/**
 * Returns the intents of a text, the most important one first. The rules recognize the app's own commands. If they
 * find nothing or only a vague intent, the model decides.
 */
function findIntents(text: string, language: Language): Intent[] {
  if (text.toLowerCase() === 'start') return []
  if (/^\s*(start\s*)?$/i.test(text) || PERIOD.test(text)) return [{ type: 'MISC', language }]

  const ruleIntents = applyRules(text, language)
  const [first] = ruleIntents
  const { isPaid, intent, probability } = predict(text)
  const modelIntents: Intent[] = [{ type: intent, language }]
  if (!first) return modelIntents
  if (ruleIntents.every(isPayment)) return isPaid ? ruleIntents : modelIntents
  if (isCommand(text, intent)) return ruleIntents
  const isOverruled =
    intent === 'MISC'
      ? first.type === 'ADD_TAGS' && probability > MIN_MISC_PROBABILITY
      : BROAD.test(first.type) && probability > MIN_PROBABILITY
  return isOverruled && !isKindOf(first, intent) ? modelIntents : ruleIntents
}

/** Splits a text into payments, and determines whether each of them is income or an expense. */
function splitPayments(text: string, language: Language): MessagePart[] {
  const { prices } = analyzeText(text)
  return splitPaymentTexts(text).map((message, index) => {
    const type = getDirection(prices[index]?.incomeScore ?? 0)
    return { message, actions: [{ type: `ADD_${type}`, language }] }
  })
}

/**
 * Splits a line into payments and returns their intents. In a group, the line is not split, because its payments form
 * one bill.
 */
function analyzeLine(text: string, language: Language, isGroup: boolean): MessagePart[] {
  const actions = findIntents(text, language)
  const [first] = actions
  const parts = first && isPayment(first) && !isGroup ? splitPayments(text, first.language) : []
  // Several payments are recorded even if the line is long.
  if (parts.length > 1) return parts
  const isStory = text.length > MAX_LENGTH
  return [{ message: text, actions: isStory ? [{ type: 'MISC', language }] : actions }]
}

/**
 * Removes the total from a line such as "taxi 15k, phở 45k = 60k". Otherwise, it would be recorded as another
 * payment.
 */
function removeSum(line: string): string {
  const at = line.lastIndexOf('=')
  const items = line.slice(0, Math.max(at, 0))
  if (!items || line.length > MAX_LENGTH) return line
  const sum = analyzeText(items).prices.reduce((all, { value }) => all + toHundredths(value), 0)
  const total = toHundredths(analyzeAmount(line.slice(at + 1))?.amount ?? 0)
  return total > 0 && total === sum ? items : line
}

const TOTAL = /^\s*(?:total|sum|tổng|tong|cộng)(?!\p{L})/iu

/** Removes the last part of a message if it is the total of the others, such as "Total 60k". */
function removeTotal(parts: MessagePart[]): MessagePart[] {
  const last = parts.findLast(({ message }) => message.trim())
  if (!last || !TOTAL.test(last.message)) return parts
  const items = parts.filter((part) => part !== last)
  const sum = items
    .filter(({ actions: [first] }) => first && isPayment(first))
    .reduce((all, { message }) => all + toHundredths(analyzeAmount(message)?.amount ?? 0), 0)
  return sum > 0 && sum === toHundredths(analyzeAmount(last.message)?.amount ?? 0) ? items : parts
}

export const MessageAnalyzer = {
  /**
   * Splits a message into parts and returns the intents of each. The last part comes first. Parts that set a spending
   * limit come after all others.
   */
  getAction(text: string, language: Language, isGroup = false): MessagePart[] {
    const lines = text.normalize('NFC').split(/[;\n]/).flatMap(splitBeforeQuestion)
    const parts = removeTotal(
      lines.flatMap((line) =>
        analyzeLine(removeSum(line.replace(LIST_MARK, '')), language, isGroup),
      ),
    )
    const days = findSharedDays(parts.map(({ message }) => message))
    const entries = parts.map(({ message, actions }, index): MessagePart => {
      const day = days[index]
      return {
        message: message.replace(/\s{2,}/g, ' ').trim(),
        actions,
        ...(day && { day }),
      }
    })
    const setsLimit = ({ actions }: MessagePart) => actions.some(({ type }) => type === 'SET_LIMIT')
    return [...entries.filter((entry) => !setsLimit(entry)).reverse(), ...entries.filter(setsLimit)]
  },
}
