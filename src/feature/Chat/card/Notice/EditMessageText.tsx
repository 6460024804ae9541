import { Text } from '@/components/Text/Text'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'

interface EditMessageTextProps {
  /** A member's name, or the key "profileSharing.you". */
  sender?: string | null
  /** What has been done: it begins with a blank of its own. */
  sentence: string
  oldValue?: string | null
  lastSentence?: TranslationKey
  newValue?: string | null
  profileName?: string | null
}

/** Who has changed something of a profile, and what. */
export function EditMessageText({
  sender,
  sentence,
  oldValue,
  lastSentence,
  newValue,
  profileName,
}: EditMessageTextProps) {
  const { t } = useTranslate()

  return (
    <Text type="body1">
      <Text type="body1" bold>
        {/* A member may be called like any other key. */}
        {sender === 'profileSharing.you' ? t(sender) : sender}
      </Text>
      {sentence}
      {oldValue ? `"${oldValue}"` : ''}
      {lastSentence && `${t(lastSentence)}"${newValue ?? ''}"`}
      {profileName ? (
        <Text type="body1" bold>
          {profileName}
        </Text>
      ) : null}
    </Text>
  )
}
