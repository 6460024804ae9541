import type { Language } from '../../src/core/constants/languages.ts'
import { type Account, languageOf } from '../accounts/account.ts'
import { plain } from '../base/text.ts'
import type { Profile } from '../profiles/profile.ts'

interface Words {
  actor: string
  target: string
  profile: string
}

export type Event = 'invitedYou' | 'invited' | 'accepted' | 'declined' | 'removed' | 'left'

const SENTENCES: Record<Language, Record<Event, (words: Words) => string>> = {
  en: {
    invitedYou: ({ actor, profile }) => `${actor} invites you to the profile ${profile}.`,
    invited: ({ actor, target }) => `${actor} invited ${target}.`,
    accepted: ({ actor, profile }) => `${actor} joined the profile ${profile}.`,
    declined: ({ actor, profile }) => `${actor} declined the invitation to ${profile}.`,
    removed: ({ actor, target }) => `${actor} removed ${target} from the profile.`,
    left: ({ actor, profile }) => `${actor} left the profile ${profile}.`,
  },
  vi: {
    invitedYou: ({ actor, profile }) => `${actor} mời bạn tham gia hồ sơ ${profile}.`,
    invited: ({ actor, target }) => `${actor} đã mời ${target}.`,
    accepted: ({ actor, profile }) => `${actor} đã tham gia hồ sơ ${profile}.`,
    declined: ({ actor, profile }) => `${actor} đã từ chối lời mời vào ${profile}.`,
    removed: ({ actor, target }) => `${actor} đã xoá ${target} khỏi hồ sơ.`,
    left: ({ actor, profile }) => `${actor} đã rời khỏi hồ sơ ${profile}.`,
  },
}

const YOU: Record<Language, string> = { en: 'You', vi: 'Bạn' }

/** The app looks for the same mark on both sides of a bold name. */
const bold = (name: string) => `<b>${plain(name)}<b>`

/** Says what happened in the reader's language, and "you" for the reader. */
export function sentence(
  event: Event,
  reader: Account,
  { actor, target = '', profile }: { actor: Account; target?: string; profile: Profile },
): string {
  const language = languageOf(reader)
  return SENTENCES[language][event]({
    actor: actor._id === reader._id ? YOU[language] : bold(actor.name),
    target: bold(target),
    profile: bold(profile.name),
  })
}
