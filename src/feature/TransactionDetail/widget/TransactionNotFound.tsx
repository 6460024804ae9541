import { EmptyContent } from '@/components/EmptyContent/EmptyContent'
import { normalize, RESOURCES } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

/** Shown if the transaction does not exist, or is no longer visible to the user. */
export function TransactionNotFound() {
  const { t } = useTranslate()

  return (
    <EmptyContent
      picture={RESOURCES.ICON.EMPTY_STATE}
      width={normalize(160)}
      text={t('transactionDetail.missing')}
    />
  )
}
