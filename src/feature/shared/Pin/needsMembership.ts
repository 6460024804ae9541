import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import type { PinTile } from '@/core/types/pinnedPage'

const { TRANSACTION_CRUD, EXCHANGE_RATE } = MAIN_BOTTOM_TAB_ROUTE

/** Who is no longer in a profile sees its past, but records nothing more in it. */
export const needsMembership = ({ screen: { name } }: PinTile) =>
  name === TRANSACTION_CRUD || name === EXCHANGE_RATE
