import { EmptyPlace } from '@/components/EmptyPlace/EmptyPlace'
import { normalize, RESOURCES } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

export function EmptyBox() {
  const { t } = useTranslate()

  return (
    <EmptyPlace
      picture={RESOURCES.BACKGROUND.SHARING_PROFILE}
      width={normalize(240)}
      height={normalize(200)}
      text={t('profileSharing.emptyPartnerDsc')}
    />
  )
}
