import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useTranslate } from '@/core/translation/useTranslate'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { NoticeCard } from './NoticeCard'

/** There is a new tutorial. It takes the place of the chat, on a tablet as well. */
export function NewFeatureMemo({ message }: CardProps<'newTutorial'>) {
  const { t } = useTranslate()
  const { closeChatScreen, delay } = useCommonFunction()
  const featureId = message.payload?.tutorialNotification?.id ?? ''

  const open = () =>
    navigate(MAIN_BOTTOM_TAB_ROUTE.TUTORIAL_DETAIL, { featureId, featureName: 'New Tutorial' })

  return (
    <NoticeCard
      text={t('messagesReply.newTutorial')}
      label={t('messagesReply.seeNow')}
      onPress={() => closeChatScreen(() => delay(open, 250))}
    />
  )
}
