/*
 * Derives a spoken sentence from the search text and the loaded sections, and hands it to
 * SpokenText, which gets an empty text without a search.
 */
import { SpokenText } from '@/components/SpokenText/SpokenText'
import { useTranslate } from '@/core/translation/useTranslate'
import type { TransactionHistoryState } from '@/feature/TransactionHistory/useTransactionHistory'

interface SearchResultProps {
  state: Pick<TransactionHistoryState, 'history' | 'searchWords'>
}

/** Announces the number of search results to screen readers. */
export function SearchResult({ state: { history, searchWords } }: SearchResultProps) {
  const { t } = useTranslate()
  const { sections, hasMore, isLoading, hasFailed } = history
  // Adds up the rows of the loaded sections, so the number can grow with further pages while
  // hasMore is true.
  const number = sections.reduce((count, { transactions }) => count + transactions.length, 0)

  // Has to precede the zero check, or a running or failed search would be spoken as one without
  // matches.
  if (!searchWords || isLoading || hasFailed) return <SpokenText text="" />
  if (!number) return <SpokenText text={t('transactionHistory.notMatchTransactions')} />
  return <SpokenText text={t(hasMore ? 'control.foundMore' : 'control.found', { number })} />
}
