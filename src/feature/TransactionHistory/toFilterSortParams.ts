import type { AccountProfile } from '@/core/types/accountProfile'
import { getTimeZoneOffset } from '@/core/utils/date'
import type { TransactionFilterSortInput } from '@/data/transaction/serverTransaction'
import { toServerFilter } from '@/data/transaction/toServerFilter'
import type { TransactionView } from '@/data/transaction/transactionView'

/** Converts the screen's filters and sort order to the parameters of the server request. */
export const toFilterSortParams = (
  view: TransactionView,
  profile: AccountProfile | undefined,
): TransactionFilterSortInput => ({
  currency: profile?.currencies?.find(({ type }) => type === 'DEFAULT')?.code,
  utcOffset: getTimeZoneOffset(),
  filter: toServerFilter(view, profile),
  sortGroup: view.sortOptions,
  searchText: view.searchWords,
})
