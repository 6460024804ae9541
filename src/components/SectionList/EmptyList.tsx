import { EmptyPlace } from '@/components/EmptyPlace/EmptyPlace'
import { SCALEWIDTH } from '@/core/constants/deviceScale'
import { RESOURCES } from '@/core/constants/resources'
import { useTranslate } from '@/core/translation/useTranslate'

/** Says that a list has no rows, or none for the text of a search. */
export function EmptyList({ searchWords }: { searchWords?: string }) {
  const { t } = useTranslate()
  const text = searchWords
    ? 'transactionHistory.notMatchTransactions'
    : 'transactionHistory.noTransaction'

  return <EmptyPlace picture={RESOURCES.ICON.EMPTY_BOX} width={SCALEWIDTH(20)} text={t(text)} />
}
