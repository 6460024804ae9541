import type { Language } from '@/core/constants/languages'
import { cutPayments } from './cutPayments'
import { EnglishParser } from './english'
import type { Intent, MessageEntry } from './intents'
import { VietnameseParser } from './vietnamese'

/** Whoever writes more at once tells a story. */
const MAX_LENGTH = 120

function findIntents(segment: string, language: Language): Intent[] {
  if (segment.toLowerCase() === 'start') return []
  if (segment.length <= MAX_LENGTH) {
    const parsers = [EnglishParser, VietnameseParser]
    if (language !== 'en') parsers.reverse()
    const text = segment.normalize('NFC')
    for (const parser of parsers) {
      const intents = parser.getAction(text)
      if (intents.length) return intents
    }
  }
  return [{ type: 'MISC', language }]
}

/** Whoever corrects or deletes several payments has none to add: "xoá cà phê 30k, bánh mì 20k". */
function cutSegment(segment: string, language: Language): string[] {
  const parts = cutPayments(segment)
  const isCorrection =
    parts.length > 1 &&
    findIntents(segment, language).some(({ type }) => type === 'UPDATE' || type === 'DELETE')
  return isCorrection ? [segment] : parts
}

export const MessageAnalyzer = {
  /**
   * What each part of a message asks for: the last part first, and behind all others those that set a
   * limit. A bill that a group shares is never cut into its items.
   */
  getAction(text: string, language: Language, isGroup = false): MessageEntry[] {
    const segments = text
      .split(/[;\n]/)
      .flatMap((segment) => (isGroup ? [segment] : cutSegment(segment, language)))
    const entries = segments.map((segment) => ({
      message: segment.replace(/\s{2,}/g, ' ').trim(),
      actions: findIntents(segment, language),
    }))
    const setsLimit = ({ actions }: MessageEntry) =>
      actions.some(({ type }) => type === 'SET_LIMIT')
    return [...entries.filter((entry) => !setsLimit(entry)).reverse(), ...entries.filter(setsLimit)]
  },
}
