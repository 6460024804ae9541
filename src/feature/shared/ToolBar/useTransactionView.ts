import { useState } from 'react'
import type { Period } from '@/core/constants'
import { useAppSelector } from '@/core/store/hooks'
import { getGroupMembers } from '@/core/store/selectors/accountProfile'
import { openView, readSources, type ViewSources } from '@/data/transaction/transactionFilter'
import type { TransactionView } from '@/data/transaction/transactionView'

/**
 * The view that a screen holds while it is open. It begins with what the screen was opened by, and
 * follows what leads to the open screen: the chat lies beside a tablet's list and over a phone's.
 */
export function useTransactionView(sources: ViewSources, startPeriod: Period) {
  const members = useAppSelector(getGroupMembers)
  const nameOf = (userId: string) =>
    members.find((member) => member.userId === userId)?.userProfileName ?? ''

  const [view, setView] = useState(() => openView(sources, startPeriod, nameOf))
  const changeView = (change: (view: TransactionView) => Partial<TransactionView>) =>
    setView((present) => ({ ...present, ...change(present) }))

  const filters = [sources.pinPageData, sources.chatScreenParams, sources.params].map(
    (source) => source?.filters,
  )
  const [readFilters, setReadFilters] = useState(filters)
  if (filters.some((filter, place) => filter !== readFilters[place])) {
    setReadFilters(filters)
    if (filters.some((filter) => filter?.length)) {
      changeView(() => readSources(sources, startPeriod, nameOf))
    }
  }

  return { view, changeView, nameOf }
}
