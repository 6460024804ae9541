import { EmptyPlace } from '@/components/EmptyPlace/EmptyPlace'
import { normalize } from '@/core/constants/deviceScale'
import { RESOURCES } from '@/core/constants/resources'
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
