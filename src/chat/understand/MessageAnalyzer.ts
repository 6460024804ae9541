import type { Language } from '@/core/constants/languages'
import type { RuleParser } from './createParser'
import { cutPayments } from './cutPayments'
import { EnglishParser } from './english'
import type { Intent, MessageEntry } from './intents'
import { VietnameseParser } from './vietnamese'

/** Whoever writes more at once tells a story. */
const MAX_LENGTH = 120

const isCorrection = (parser: RuleParser, text: string) =>
  parser.isUpdate(text) || parser.isDelete(text)

const isPayment = ({ type }: Intent) => type === 'ADD_EXPENSE' || type === 'ADD_INCOME'

function findIntents(segment: string, language: Language): Intent[] {
  if (segment.toLowerCase() === 'start') return []
  if (segment.length > MAX_LENGTH) return [{ type: 'MISC', language }]

  const text = segment.normalize('NFC')
  const [own, other] =
    language === 'en' ? [EnglishParser, VietnameseParser] : [VietnameseParser, EnglishParser]
  const intents = own.getAction(text)
  // Any text with an amount looks like a payment: "xoá cà phê 30k" does to whom knows only English.
  const isUnsure = intents.length === 0 || (intents.some(isPayment) && isCorrection(other, text))
  const found = isUnsure ? other.getAction(text) : intents
  return found.length ? found : [{ type: 'MISC', language }]
}

/** Whoever corrects or deletes several payments has none to add: "xoá cà phê 30k, bánh mì 20k". */
function cutSegment(segment: string): string[] {
  const parts = cutPayments(segment)
  const isWhole =
    parts.length < 2 ||
    [EnglishParser, VietnameseParser].some((parser) => isCorrection(parser, segment))
  return isWhole ? [segment] : parts
}

export const MessageAnalyzer = {
  /**
   * What each part of a message asks for: the last part first, and behind all others those that set a
   * limit. A bill that a group shares is never cut into its items.
   */
  getAction(text: string, language: Language, isGroup = false): MessageEntry[] {
    const segments = text
      .split(/[;\n]/)
      .flatMap((segment) => (isGroup ? [segment] : cutSegment(segment)))
    const entries = segments.map((segment) => ({
      message: segment.replace(/\s{2,}/g, ' ').trim(),
      actions: findIntents(segment, language),
    }))
    const setsLimit = ({ actions }: MessageEntry) =>
      actions.some(({ type }) => type === 'SET_LIMIT')
    return [...entries.filter((entry) => !setsLimit(entry)).reverse(), ...entries.filter(setsLimit)]
  },
}
