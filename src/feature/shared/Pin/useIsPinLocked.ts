import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useRole } from '@/core/session/useRole'
import type { PinnedPage } from '@/core/types/pinnedPage'
import { useGetTotalDebtReceivable } from '@/data/dashboard/useGetTotalDebtReceivable'

const { TRANSACTION_CRUD, EXCHANGE_RATE } = MAIN_BOTTOM_TAB_ROUTE

/**
 * Returns a function that returns whether a pin is only for current members of the profile and the
 * user has left it. Former members cannot add transactions, but they can send money while they owe
 * some.
 */
export function useIsPinLocked() {
  const { isUserNotInProfile } = useRole()
  const hasDebt = Number(useGetTotalDebtReceivable().data?.totalDebt) > 0

  return ({ screen: { name, path } }: Pick<PinnedPage, 'screen'>) =>
    isUserNotInProfile &&
    (name === TRANSACTION_CRUD || name === EXCHANGE_RATE) &&
    !(hasDebt && path === '/add-send-money')
}
