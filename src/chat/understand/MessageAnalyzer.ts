import type { Language } from '@/core/constants/languages'
import { markAmounts } from '@/core/reading/analyzeAmount'
import { judgeDirection, judgeSentence, type SentenceKind } from '@/core/reading/judgeSentence'
import { cutPayments } from './cutPayments'
import { EnglishParser } from './english'
import type { Intent, MessageEntry } from './intents'
import { shareDate } from './shareDate'
import { VietnameseParser } from './vietnamese'

/** Whoever writes more at once tells a story. */
const MAX_LENGTH = 120

/** A text with an amount is no payment when less than this speaks for one. */
const PAYMENT = 0.5
/** So much must speak for a wish that no rule finds. */
const LIKELY = 0.5
/** And so much when the rules find something else. */
const SURE = 0.9

/** What a single word asks for, which the whole sentence may tell better. */
const BROAD =
  /^(SEND|UPDATE|DELETE|LIST|REPORT|HELP|CANCEL|TUTORIAL_ADD|ADD_TAGS|CHANGE_CATEGORY|EDIT_NOTE)/

/** What the card of periods sends: "last-7-days". */
const PERIOD = /^(today|yesterday|custom|(last|this|all)-[a-z\d-]+)$/

const isPayment = ({ type }: Intent) => type === 'ADD_EXPENSE' || type === 'ADD_INCOME'

/** What the rules find in a text. */
function askRules(text: string, language: Language): Intent[] {
  const [own, other] =
    language === 'en' ? [EnglishParser, VietnameseParser] : [VietnameseParser, EnglishParser]
  const intents = own.getAction(text)
  return intents.length > 0 ? intents : other.getAction(text)
}

/** How likely a text with marked amounts tells of a payment, and what else it most likely asks for. */
function judge(marked: string) {
  const { ADD_EXPENSE, ADD_INCOME, ...others } = judgeSentence(marked)
  const wishes = Object.entries(others) as [SentenceKind, number][]
  const [wish, share] = wishes.reduce((best, next) => (next[1] > best[1] ? next : best))
  return { payment: ADD_EXPENSE + ADD_INCOME, wish, share }
}

/** "LIST_INCOME" is a kind of "LIST", and "TUTORIAL_ADD_INCOME" one of "HELP". */
const isKindOf = ({ type }: Intent, kind: SentenceKind) =>
  type.startsWith(kind.replace(/_.*/, '')) ||
  (kind === 'HELP' && type.startsWith('TUTORIAL')) ||
  (kind === 'UPDATE' && /^(ADD_TAGS|CHANGE|EDIT)/.test(type))

/**
 * The rules know the app's own words, and the model how people talk: it settles what the rules leave open.
 * `whole` is what the text was cut from.
 */
function findIntents(text: string, whole: string, language: Language): Intent[] {
  if (text.toLowerCase() === 'start') return []
  if (text.length > MAX_LENGTH || PERIOD.test(text)) return [{ type: 'MISC', language }]

  const found = askRules(text, language)
  const [first] = found
  const marked = markAmounts(text)
  const { payment, wish, share } = judge(marked)
  const judged: Intent[] = [{ type: share > LIKELY ? wish : 'MISC', language }]
  if (!first) return judged
  if (found.every(isPayment)) {
    // What was cut into payments tells of some.
    if (payment < PAYMENT && text === whole) return judged
    return [{ ...first, type: `ADD_${judgeDirection(marked, markAmounts(whole))}` }]
  }
  // Many a word has a "tag" in it.
  const isOther = wish !== 'MISC' ? BROAD.test(first.type) : first.type === 'ADD_TAGS'
  return isOther && share > SURE && !isKindOf(first, wish) ? judged : found
}

/** Whoever corrects or deletes several payments has none to add: "xoá cà phê 30k, bánh mì 20k". */
function cutSegment(segment: string): string[] {
  const parts = cutPayments(segment)
  return parts.length > 1 && judge(markAmounts(segment)).payment > PAYMENT ? parts : [segment]
}

export const MessageAnalyzer = {
  /**
   * What each part of a message asks for: the last part first, and behind all others those that set a
   * limit. A bill that a group shares is never cut into its items.
   */
  getAction(text: string, language: Language, isGroup = false): MessageEntry[] {
    const parts = text
      .normalize('NFC')
      .split(/[;\n]/)
      .flatMap((whole) => (isGroup ? [whole] : cutSegment(whole)).map((part) => ({ part, whole })))
    const days = shareDate(parts.map(({ part }) => part))
    const entries = parts.map(({ part, whole }, index): MessageEntry => {
      const day = days[index]
      return {
        message: part.replace(/\s{2,}/g, ' ').trim(),
        actions: findIntents(part, whole, language),
        ...(day && { day }),
      }
    })
    const setsLimit = ({ actions }: MessageEntry) =>
      actions.some(({ type }) => type === 'SET_LIMIT')
    return [...entries.filter((entry) => !setsLimit(entry)).reverse(), ...entries.filter(setsLimit)]
  },
}
