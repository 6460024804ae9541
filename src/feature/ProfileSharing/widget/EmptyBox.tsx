/*
 * Shows a fixed picture above a translated hint, as the placeholder for a profile that has not
 * been shared with a partner yet.
 */
import { EmptyContent } from '@/components/EmptyContent/EmptyContent'
import { normalize, RESOURCES } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

export function EmptyBox() {
  const { t } = useTranslate()

  return (
    <EmptyContent
      picture={RESOURCES.BACKGROUND.SHARING_PROFILE}
      width={normalize(240)}
      height={normalize(200)}
      text={t('profileSharing.emptyPartnerDsc')}
    />
  )
}
