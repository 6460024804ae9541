import { Text } from '@/components/Text/Text'
import { useTranslate } from '@/core/translation/useTranslate'
import { getMemberName, type ProfileChange } from './profileChange'

/** Shows a sentence about a change to a profile, with the names in bold. */
export function EditMessageText(change: ProfileChange) {
  const { t } = useTranslate()
  const { sentence, profileName } = change

  return (
    <Text type="body1">
      <Text type="body1" bold>
        {getMemberName(change, t)}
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
