import type { TranslationKey } from '@/core/translation/keys'
import type { MessageOf } from '@/core/types/chat'

/** The parts of a sentence about a change to a profile, such as "An changed the name". */
export interface ProfileChange {
  /** The name of the member who made the change, or the key "profileSharing.you" for the user. */
  sender?: string | null
  /** The text after the name, such as " changed the profile name from ". */
  sentence: string
  profileName?: string | null
}

type Translate = (key: TranslationKey) => string

/**
 * Returns the name of the member who made the change. Translates only the key for "You", because a
 * member's name can be the same as another key.
 */
export const getMemberName = ({ sender }: ProfileChange, t: Translate) =>
  sender === 'profileSharing.you' ? t(sender) : (sender ?? '')

const SENTENCES = {
  EDIT_PROFILE_NAME: 'profileSharing.changeProfileName',
  EDIT_PROFILE_CURRENCY: 'profileSharing.changeProfileCurrency',
} as const

/**
 * Returns the profile change that a notice describes. Returns undefined for notices about members
 * who joined or left, because the server sends their text.
 */
export function getProfileChange(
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
      // The old and new values are URLs of pictures, so leave them out.
      return { sender, sentence: t('profileSharing.changeProfileAvatar'), profileName }
    default:
      return undefined
  }
}
