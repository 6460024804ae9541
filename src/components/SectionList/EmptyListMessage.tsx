import { EmptyContent } from '@/components/EmptyContent/EmptyContent'
import { SCALEWIDTH } from '@/core/constants/deviceScale'
import { RESOURCES } from '@/core/constants/resources'
import { useTranslate } from '@/core/translation/useTranslate'

/** Explains why a list is empty: either there are no transactions, or the search has found none. */
export function EmptyListMessage({ searchWords }: { searchWords?: string }) {
  const { t } = useTranslate()
  const text = searchWords
    ? 'transactionHistory.notMatchTransactions'
    : 'transactionHistory.noTransaction'

  return <EmptyContent picture={RESOURCES.ICON.EMPTY_BOX} width={SCALEWIDTH(20)} text={t(text)} />
}
