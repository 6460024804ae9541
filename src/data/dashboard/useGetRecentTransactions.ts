/*
 * Asks for a single page of the selected profile's transactions without narrowing them further,
 * then turns the grouped answer into one flat list. The profile's id and currency reach the
 * request through useDashboardQuery, while the group flag is read from the store here.
 */
import { castToRecord } from '@/core/server/castToRecord'
import { client } from '@/core/server/client'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import type { ProfileType } from '@/core/types/accountProfile'
import type { TransactionRow } from '@/core/types/transaction'
import { getTimeZoneOffset } from '@/core/utils/date'
import { GET_RECENT_TRANSACTIONS } from '@/data/transaction/documents'
import { DEFAULT_SORT } from '@/data/transaction/transactionView'
import { DashboardQueryKeys } from './DashboardQueryKeys'
import { useDashboardQuery } from './useDashboardQuery'

export const RECENT_COUNT = 10

/**
 * Groups are included, which is why the request also has to say whether the profile is one.
 */
const SERVER_PROFILE_TYPES: readonly ProfileType[] = ['PERSONAL_PREMIUM', 'FAMILY', 'GROUP']

/**
 * Spread after the profile's id in the request, so a key named accountProfileId in here would
 * replace that id.
 */
const NO_FILTER = {
  from: null,
  to: null,
  tags: [],
  income: [],
  expense: [],
  paidBy: [],
  paidFor: [],
  sentTo: [],
  receivedFrom: [],
  showNoLongerInvolved: false,
  showDeletedTransaction: false,
}

/** Loads the latest transactions of the selected profile, newest first. */
export function useGetRecentTransactions() {
  // Without a selected profile this is false.
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  return useDashboardQuery({
    profileTypes: SERVER_PROFILE_TYPES,
    queryKey: DashboardQueryKeys.getRecentTransactions,
    async request({ _id, currencyCode }) {
      const { filterTransactions } = await client.request(GET_RECENT_TRANSACTIONS, {
        filterSortParams: {
          currency: currencyCode,
          utcOffset: getTimeZoneOffset(),
          filter: { accountProfileId: _id, ...NO_FILTER },
          sortGroup: DEFAULT_SORT,
          searchText: '',
        },
        pagination: { page: 1, limit: RECENT_COUNT },
        isGroup,
      })
      // A missing answer or section counts as empty. Sections of 2, no and 3 transactions become
      // one list of 5, in the order they came.
      const sections = filterTransactions?.transactionGroups ?? []
      return sections.flatMap((section) =>
        castToRecord<TransactionRow[]>(section?.transactions ?? []),
      )
    },
  })
}
