import type { Language } from '@/core/constants/languages'
import { toHundredths } from '@/core/money/hundredths'
import { analyzeAmount } from '@/core/reading/analyzeAmount'
import { type MessageKind, readMessage } from '@/core/reading/readMessage'
import { toDirection } from '@/core/reading/toDirection'
import { cutPayments } from './cutPayments'
import { cutQuestion } from './cutQuestion'
import { EnglishParser } from './english'
import type { Intent, MessageEntry } from './intents'
import { shareDate } from './shareDate'
import { VietnameseParser } from './vietnamese'

/** Whoever writes more at once tells a story. */
const MAX_LENGTH = 120

/** So much must speak for another wish than the rules find. */
const LIKELIER = 0.6
/** And so much for none at all: many a word has a "tag" in it. */
const NO_WISH = 0.9

/** "Income" and "sửa chi tiêu" are words of the app itself, which the rules know. Who wants help says more. */
const isBrief = (text: string, wish: MessageKind) =>
  text.trim().split(/\s+/).length <= (wish === 'HELP' ? 3 : 2)

/** What numbers the lines of a list: "1. milk 2", "- eggs 3" */
const LIST_MARK = /^\s*(?:\d{1,2}[.)]|[-–•*])\s+(?=\D.*\d)/

/** What a single word asks for, which the whole sentence may tell better. */
const BROAD =
  /^(SEND|UPDATE|DELETE|LIST|REPORT|HELP|CANCEL|TUTORIAL_ADD|ADD_TAGS|CHANGE_CATEGORY|EDIT_NOTE)/

/** What the card of periods sends: "last-7-days". */
const PERIOD = /^(today|yesterday|custom|(last|this|all)-[a-z\d-]+)$/

const isPayment = ({ type }: Intent) => type === 'ADD_EXPENSE' || type === 'ADD_INCOME'

const PARSERS: Record<Language, typeof EnglishParser> = { en: EnglishParser, vi: VietnameseParser }

/** What the rules find in a text: those of the person's language first, and of Vietnamese before one is known. */
function askRules(text: string, language?: Language): Intent[] {
  const own = language ? PARSERS[language] : VietnameseParser
  for (const parser of new Set([own, ...Object.values(PARSERS)])) {
    const intents = parser.getAction(text)
    if (intents.length > 0) return intents
  }
  return []
}

/** Whether a text tells of a payment, and what it most likely asks for if not. */
function judge(text: string) {
  const { isPaid, kinds } = readMessage(text)
  const { ADD_EXPENSE, ADD_INCOME, ...others } = kinds
  const wishes = Object.entries(others) as [MessageKind, number][]
  const [wish, share] = wishes.reduce((best, next) => (next[1] > best[1] ? next : best))
  // A payment of which the amount is not clear asks for nothing else.
  const isLikelyPaid = ADD_EXPENSE + ADD_INCOME > 0.5
  return { isPaid, share, wish: isLikelyPaid ? ('MISC' as const) : wish }
}

/** "LIST_INCOME" is a kind of "LIST", and "TUTORIAL_ADD_INCOME" one of "HELP". */
const isKindOf = ({ type }: Intent, kind: MessageKind) =>
  type.startsWith(kind.replace(/_.*/, '')) ||
  (kind === 'HELP' && type.startsWith('TUTORIAL')) ||
  (kind === 'UPDATE' && /^(ADD_TAGS|CHANGE|EDIT)/.test(type))

/** The rules know the app's own words, and the model how people talk: it settles what the rules leave open. */
function findIntents(text: string, language: Language): Intent[] {
  if (text.toLowerCase() === 'start') return []
  if (/^\s*(start\s*)?$/i.test(text) || PERIOD.test(text)) return [{ type: 'MISC', language }]

  const found = askRules(text, language)
  const [first] = found
  const { isPaid, wish, share } = judge(text)
  const judged: Intent[] = [{ type: wish, language }]
  if (!first) return judged
  if (found.every(isPayment)) return isPaid ? found : judged
  if (isBrief(text, wish)) return found
  const isOther =
    wish === 'MISC'
      ? first.type === 'ADD_TAGS' && share > NO_WISH
      : BROAD.test(first.type) && share > LIKELIER
  return isOther && !isKindOf(first, wish) ? judged : found
}

/** The payments of which a text tells, each with the way that its money went. */
function readPayments(text: string, language: Language): MessageEntry[] {
  const { prices } = readMessage(text)
  return cutPayments(text).map((message, index) => {
    const type = toDirection(prices[index]?.income ?? 0)
    return { message, actions: [{ type: `ADD_${type}`, language }] }
  })
}

/** What one line of a message asks for. A bill that a group shares is never cut into its items. */
function readLine(text: string, language: Language, isGroup: boolean): MessageEntry[] {
  const actions = findIntents(text, language)
  const [first] = actions
  const parts = first && isPayment(first) && !isGroup ? readPayments(text, first.language) : []
  // Of several payments each is recorded, however much is told in between.
  if (parts.length > 1) return parts
  const isStory = text.length > MAX_LENGTH
  return [{ message: text, actions: isStory ? [{ type: 'MISC', language }] : actions }]
}

/** Removes the total at the end of "taxi 15k, phở 45k = 60k", which was not paid once more. */
function withoutSum(line: string): string {
  const at = line.lastIndexOf('=')
  const items = line.slice(0, Math.max(at, 0))
  if (!items || line.length > MAX_LENGTH) return line
  const sum = readMessage(items).prices.reduce((all, { value }) => all + toHundredths(value), 0)
  const total = toHundredths(analyzeAmount(line.slice(at + 1))?.amount ?? 0)
  return total > 0 && total === sum ? items : line
}

const TOTAL = /^\s*(?:total|sum|tổng|tong|cộng)(?!\p{L})/iu

/** A pasted list may end with its total, which was not paid once more. */
function withoutTotal(parts: MessageEntry[]): MessageEntry[] {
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
   * What each part of a message asks for: the last part first, and behind all others those that set a
   * limit.
   */
  getAction(text: string, language: Language, isGroup = false): MessageEntry[] {
    const lines = text.normalize('NFC').split(/[;\n]/).flatMap(cutQuestion)
    const parts = withoutTotal(
      lines.flatMap((line) => readLine(withoutSum(line.replace(LIST_MARK, '')), language, isGroup)),
    )
    const days = shareDate(parts.map(({ message }) => message))
    const entries = parts.map(({ message, actions }, index): MessageEntry => {
      const day = days[index]
      return {
        message: message.replace(/\s{2,}/g, ' ').trim(),
        actions,
        ...(day && { day }),
      }
    })
    const setsLimit = ({ actions }: MessageEntry) =>
      actions.some(({ type }) => type === 'SET_LIMIT')
    return [...entries.filter((entry) => !setsLimit(entry)).reverse(), ...entries.filter(setsLimit)]
  },
}
