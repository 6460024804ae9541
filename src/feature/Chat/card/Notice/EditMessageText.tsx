import { Text } from '@/components/Text/Text'
import { useTranslate } from '@/core/translation/useTranslate'
import { nameSender, type ProfileChange } from './profileChange'

/** Who has changed something of a profile, and what. */
export function EditMessageText(change: ProfileChange) {
  const { t } = useTranslate()
  const { sentence, profileName } = change

  return (
    <Text type="body1">
      <Text type="body1" bold>
        {nameSender(change, t)}
      </Text>
      {sentence}
      {profileName ? (
        <Text type="body1" bold>
          {profileName}
        </Text>
      ) : null}
    </Text>
  )
}
