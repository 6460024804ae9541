import type { JarType } from '../../src/core/constants/categories.ts'
import type { Language } from '../../src/core/constants/languages.ts'
import { category as en } from '../../src/core/translation/en/category.ts'
import { category as vi } from '../../src/core/translation/vi/category.ts'
import { type Account, languageOf } from '../accounts/account.ts'
import { plain } from '../base/text.ts'

/** What happened between the members of a profile, with the names as they were then. */
export interface MemberNews {
  event: 'invitedYou' | 'invited' | 'accepted' | 'declined' | 'removed' | 'left'
  actorId: string
  actor: string
  target?: string
  profile: string
}

interface RemovalNews {
  event: 'removedYou'
  profile: string
  at: number
}

interface JarNews {
  event: 'lowJar'
  jar: JarType
  left: number
  currency: string
}

/** What the server itself tells of. It is put into words when somebody reads it, in their language. */
export type News = MemberNews | RemovalNews | JarNews

interface Names {
  actor: string
  target: string
  profile: string
}

type Sentences = Record<MemberNews['event'], (names: Names) => string> & {
  removedYou: (profile: string, date: string) => string
  lowJar: (jar: string, left: string) => string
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
  },
}

const YOU: Record<Language, string> = { en: 'You', vi: 'Bạn' }
const DATES: Record<Language, string> = { en: 'en-US', vi: 'vi-VN' }

/** The app's own names of the jars. */
const JARS: Record<Language, typeof en> = { en, vi }
const JAR_KEYS: Record<JarType, keyof typeof en> = {
  necessities: 'necessities',
  play: 'play',
  education: 'education',
  'financial-freedom': 'financialFreedom',
  'long-term': 'longTerm',
  give: 'give',
}

/** The app looks for the same mark on both sides of a bold name. */
const bold = (name = '') => `<b>${plain(name)}<b>`

const writeDate = (time: number, language: Language) =>
  new Date(time).toLocaleDateString(DATES[language], {
    day: '2-digit',
    month: '2-digit',
    year: 'numeric',
  })

/** The line that stands for the thread, and the text of its first message, where either is the server's. */
export function tell(news: News, reader: Account): { summary?: string; text?: string } {
  const language = languageOf(reader)
  const say = SENTENCES[language]
  if (news.event === 'lowJar') {
    const amount = new Intl.NumberFormat(language).format(news.left)
    const jar = JARS[language][JAR_KEYS[news.jar]]
    return { text: say.lowJar(jar, `${amount} ${news.currency}`) }
  }
  if (news.event === 'removedYou') {
    const profile = plain(news.profile)
    return {
      summary: say.removedYou(profile, writeDate(news.at, language)),
      // In the thread the app writes the date itself.
      text: say.removedYou(profile, `{{date=${news.at}}}`),
    }
  }
  const names = {
    actor: news.actorId === reader._id ? YOU[language] : bold(news.actor),
    target: bold(news.target),
    profile: bold(news.profile),
  }
  return { summary: say[news.event](names) }
}
