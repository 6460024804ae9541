/*
 * Turns the state of the history into one text for ScreenReaderAnnouncement, which is rendered in
 * every case, with an empty text when there is nothing to say.
 */
import { ScreenReaderAnnouncement } from '@/components/ScreenReaderText/ScreenReaderAnnouncement'
import { useTranslate } from '@/core/translation/useTranslate'
import type { TransactionHistoryState } from '@/feature/TransactionHistory/useTransactionHistory'

interface SearchAnnouncementProps {
  state: Pick<TransactionHistoryState, 'history' | 'searchWords'>
}

/** Announces the number of search results to screen readers. */
export function SearchAnnouncement({ state: { history, searchWords } }: SearchAnnouncementProps) {
  const { t } = useTranslate()
  const { sections, hasMore, isLoading, hasFailed } = history
  // Counts loaded rows only: sections of 1 and 19 give 20, and hasMore then selects the wording
  // for an incomplete count.
  const number = sections.reduce((count, { transactions }) => count + transactions.length, 0)

  // Checked before the count, since a list that is loading or has failed may hold 0 rows without
  // meaning that nothing matches.
  if (!searchWords || isLoading || hasFailed) return <ScreenReaderAnnouncement text="" />
  if (!number)
    return <ScreenReaderAnnouncement text={t('transactionHistory.notMatchTransactions')} />
  return (
    <ScreenReaderAnnouncement
      text={t(hasMore ? 'control.foundMore' : 'control.found', { number })}
    />
  )
}
