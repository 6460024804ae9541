/*
 * Returns at most ten transactions of the selected profile, from the server for a paid role and
 * from the device for any other. Both sources are set up on every render, because hooks may not be
 * called conditionally, and the role picks between them at the end.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import {
  getDefaultCurrency,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import { getTimeZoneOffset } from '@/core/utils/date'
import { useGetTransactionsAPI } from '@/data/transaction/useGetTransactionsAPI'
import { useTransactionsRealm } from '@/data/transaction/useTransactionsRealm'

const NEWEST_FIRST = { sortBy: 1, orderBy: 11, groupBy: 1 }
const COUNT = 10

/** What was recorded last in the selected profile, read anew whenever the screen comes to the front. */
export function useLatestTransactions() {
  const { isPaidRole } = useRole()
  const profile = useAppSelector(getSelectedAccountProfile)
  const currency = useAppSelector(getDefaultCurrency)?.code ?? ''
  const accountProfileId = profile?._id ?? ''

  const onDevice = useTransactionsRealm({ currency, sort: NEWEST_FIRST })
  const { data, refetch } = useGetTransactionsAPI({
    isGroup: profile?.profileType === 'GROUP',
    filterSortParams: {
      currency,
      utcOffset: getTimeZoneOffset(),
      filter: { accountProfileId },
      sortGroup: NEWEST_FIRST,
      searchText: '',
    },
  })

  const isFocused = useIsFocused()
  // biome-ignore lint/correctness/useExhaustiveDependencies: another profile has other transactions
  useEffect(() => {
    // Roles that are not paid skip the request, since their result comes from the device.
    if (isFocused && isPaidRole) refetch()
  }, [isFocused, isPaidRole, accountProfileId, refetch])

  // Only the first element of the response is used, and its groups are joined in their given
  // order: groups of 3 and 9 transactions give 12, of which the first 10 are returned. Without
  // data the list is empty, not undefined.
  const onServer = data?.[0]?.transactionGroups.flatMap(({ transactions }) => transactions) ?? []
  return (isPaidRole ? onServer : onDevice.transactionGroups).slice(0, COUNT)
}
