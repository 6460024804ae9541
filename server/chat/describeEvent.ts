import type { JarType } from '../../src/core/constants/categories.ts'
import type { Language } from '../../src/core/constants/languages.ts'
import { category as en } from '../../src/core/translation/en/category.ts'
import { category as vi } from '../../src/core/translation/vi/category.ts'
import { type Account, getLanguage } from '../accounts/account.ts'
import { sanitizeName } from '../base/text.ts'

/** An event such as an invitation. Stores the names from that time, in case users change their names later. */
export interface MemberEvent {
  event: 'invitedYou' | 'invited' | 'accepted' | 'declined' | 'removed' | 'left'
  actorId: string
  actor: string
  target?: string
  profile: string
}

interface RemovalEvent {
  event: 'removedYou'
  profile: string
  at: number
}

interface LowJarEvent {
  event: 'lowJar'
  jar: JarType
  left: number
  currency: string
}

/**
 * An event that the server reports in the chat. The sentence is created when a user reads the message, so that
 * it is in that user's language.
 */
export type ChatEvent = MemberEvent | RemovalEvent | LowJarEvent

interface Names {
  actor: string
  target: string
  profile: string
}

type Sentences = Record<MemberEvent['event'], (names: Names) => string> & {
  removedYou: (profile: string, date: string) => string
  lowJar: (jar: string, left: string) => string
  overspentJar: (jar: string, excess: string) => string
}

const SENTENCES: Record<Language, Sentences> = {
  en: {
    invitedYou: ({ actor, profile }) => `${actor} invited you to join ${profile}.`,
    invited: ({ actor, target }) => `${actor} invited ${target}.`,
    accepted: ({ actor, profile }) => `${actor} joined ${profile}.`,
    declined: ({ actor, profile }) => `${actor} declined the invitation to ${profile}.`,
    removed: ({ actor, target }) => `${actor} removed ${target} from the profile.`,
    left: ({ actor, profile }) => `${actor} left ${profile}.`,
    removedYou: (profile, date) => `You were removed from ${profile} on ${date}.`,
    lowJar: (jar, left) => `The ${jar} jar is running low: ${left} left.`,
    overspentJar: (jar, excess) => `The ${jar} jar is overspent by ${excess}.`,
  },
  vi: {
    invitedYou: ({ actor, profile }) => `${actor} đã mời bạn tham gia ${profile}.`,
    invited: ({ actor, target }) => `${actor} đã mời ${target}.`,
    accepted: ({ actor, profile }) => `${actor} đã tham gia ${profile}.`,
    declined: ({ actor, profile }) => `${actor} đã từ chối lời mời tham gia ${profile}.`,
    removed: ({ actor, target }) => `${actor} đã xoá ${target} khỏi hồ sơ.`,
    left: ({ actor, profile }) => `${actor} đã rời khỏi ${profile}.`,
    removedYou: (profile, date) => `Bạn đã bị xoá khỏi ${profile} vào ngày ${date}.`,
    lowJar: (jar, left) => `Hũ ${jar} sắp cạn: còn ${left}.`,
    overspentJar: (jar, excess) => `Hũ ${jar} đã chi vượt ${excess}.`,
  },
}

const YOU: Record<Language, string> = { en: 'You', vi: 'Bạn' }
const DATES: Record<Language, string> = { en: 'en-US', vi: 'vi-VN' }

/** Contains the names of the jars, which are also the names of expense categories. */
const CATEGORY_NAMES: Record<Language, typeof en> = { en, vi }
const JAR_KEYS: Record<JarType, keyof typeof en> = {
  necessities: 'necessities',
  play: 'play',
  education: 'education',
  'financial-freedom': 'financialFreedom',
  'long-term': 'longTerm',
  give: 'give',
}

/** Makes a name bold. The app expects `<b>` on both sides, not `</b>`. */
const bold = (name = '') => `<b>${sanitizeName(name)}<b>`

const formatDate = (time: number, language: Language) =>
  new Date(time).toLocaleDateString(DATES[language], {
    day: '2-digit',
    month: '2-digit',
    year: 'numeric',
  })

/**
 * Describes an event in the reader's language. `summary` describes the whole thread, and `text` is shown in
 * the message. Most events have only one of them.
 */
export function describeEvent(
  chatEvent: ChatEvent,
  reader: Account,
): { summary?: string; text?: string } {
  const language = getLanguage(reader)
  const sentences = SENTENCES[language]
  if (chatEvent.event === 'lowJar') {
    const { left, currency } = chatEvent
    const amount = `${new Intl.NumberFormat(language).format(Math.abs(left))} ${currency}`
    const jar = CATEGORY_NAMES[language][JAR_KEYS[chatEvent.jar]]
    return { text: sentences[left < 0 ? 'overspentJar' : 'lowJar'](jar, amount) }
  }
  if (chatEvent.event === 'removedYou') {
    const profile = sanitizeName(chatEvent.profile)
    return {
      summary: sentences.removedYou(profile, formatDate(chatEvent.at, language)),
      // The app replaces this placeholder with a formatted date.
      text: sentences.removedYou(profile, `{{date=${chatEvent.at}}}`),
    }
  }
  const names = {
    actor: chatEvent.actorId === reader._id ? YOU[language] : bold(chatEvent.actor),
    target: bold(chatEvent.target),
    profile: bold(chatEvent.profile),
  }
  return { summary: sentences[chatEvent.event](names) }
}
