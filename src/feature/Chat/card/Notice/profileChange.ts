import type { TranslationKey } from '@/core/translation/keys'
import type { MessageOf } from '@/core/types/chat'

/** The sentence that tells who has changed something of a profile, in its parts. */
export interface ProfileChange {
  /** A member's name, or the key "profileSharing.you". */
  sender?: string | null
  /** What has been done: it begins with a blank of its own. */
  sentence: string
  profileName?: string | null
}

type Translate = (key: TranslationKey) => string

/** A member may be called like any other key. */
export const nameSender = ({ sender }: ProfileChange, t: Translate) =>
  sender === 'profileSharing.you' ? t(sender) : (sender ?? '')

const SENTENCES = {
  EDIT_PROFILE_NAME: 'profileSharing.changeProfileName',
  EDIT_PROFILE_CURRENCY: 'profileSharing.changeProfileCurrency',
} as const

/** What a notice tells of, unless somebody has come, declined, left or been removed. */
export function readChange(
  { payload, senderInfo }: MessageOf<'TEXT_MESSAGE'>,
  t: Translate,
): ProfileChange | undefined {
  const { messageType, oldValue, newValue, profileName } = payload ?? {}
  const sender = senderInfo?.senderProfileName || payload?.sender
  switch (messageType) {
    case 'EDIT_PROFILE_NAME':
    case 'EDIT_PROFILE_CURRENCY': {
      const before = oldValue ? `"${oldValue}"` : ''
      const after = `${t('profileSharing.toChange')}"${newValue ?? ''}"`
      return { sender, sentence: t(SENTENCES[messageType]) + before + after }
    }
    case 'EDIT_PROFILE_AVATAR':
      // A picture's address says nothing.
      return { sender, sentence: t('profileSharing.changeProfileAvatar'), profileName }
    default:
      return undefined
  }
}
