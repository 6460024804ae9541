import { useState } from 'react'
import type { Period } from '@/core/constants'
import { useAppSelector } from '@/core/store/hooks'
import { getNamedMembers } from '@/core/store/selectors/accountProfile'
import {
  combineFilterSources,
  createInitialTransactionView,
  type ViewSources,
} from '@/data/transaction/transactionFilter'
import type { TransactionView } from '@/data/transaction/transactionView'

/**
 * Manages the filters and the order of a screen with transactions. The route params determine the
 * initial filters. They change while the screen is open if the user filters the list through the
 * chat.
 */
export function useTransactionView(sources: ViewSources, defaultPeriod: Period) {
  const members = useAppSelector(getNamedMembers)
  const getMemberName = (userId: string) =>
    members.find((member) => member.userId === userId)?.userProfileName ?? ''

  const [view, setView] = useState(() =>
    createInitialTransactionView(sources, defaultPeriod, getMemberName),
  )
  const changeView = (change: (view: TransactionView) => Partial<TransactionView>) =>
    setView((currentView) => ({ ...currentView, ...change(currentView) }))

  const filters = [sources.pinPageData, sources.chatScreenParams, sources.params].map(
    (source) => source?.filters,
  )
  const [previousFilters, setPreviousFilters] = useState(filters)
  if (filters.some((filter, index) => filter !== previousFilters[index])) {
    setPreviousFilters(filters)
    if (filters.some((filter) => filter?.length)) {
      changeView(() => combineFilterSources(sources, defaultPeriod, getMemberName))
    }
  }

  return { view, changeView, getMemberName }
}
