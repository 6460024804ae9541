import { EmptyPlace } from '@/components/EmptyPlace/EmptyPlace'
import { normalize, RESOURCES } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

/** Stands in the place of a transaction that is not there, or no longer for this person. */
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
