/*
 * Renders a notice card whose button leaves the chat and then opens the tutorial that the payload
 * identifies. Navigation is the last step: closeChatScreen gets a callback, and that callback
 * passes openTutorial to delay with 250.
 */
import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useTranslate } from '@/core/translation/useTranslate'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { NoticeCard } from './NoticeCard'

/** Announces a new tutorial. Opening the tutorial closes the chat, even on a tablet. */
export function NewFeatureMemo({ message }: CardProps<'newTutorial'>) {
  const { t } = useTranslate()
  const { closeChatScreen, delay } = useCommonFunction()
  // The optional chaining lets the card render even if the message has no payload.
  const featureId = message.payload?.tutorialNotification?.id ?? ''

  const openTutorial = () =>
    navigate(MAIN_BOTTOM_TAB_ROUTE.TUTORIAL_DETAIL, { featureId, featureName: 'New Tutorial' })

  return (
    <NoticeCard
      text={t('messagesReply.newTutorial')}
      label={t('messagesReply.seeNow')}
      onPress={() => closeChatScreen(() => delay(openTutorial, 250))}
    />
  )
}
