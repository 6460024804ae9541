import { EmptyPlace } from '@/components/EmptyPlace/EmptyPlace'
import { normalize, RESOURCES } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

/** Shown if the transaction does not exist, or is no longer visible to the user. */
export function NoTransaction() {
  const { t } = useTranslate()

  return (
    <EmptyPlace
      picture={RESOURCES.ICON.EMPTY_STATE}
      width={normalize(160)}
      text={t('transactionDetail.missing')}
    />
  )
}
