import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import type { PinTile } from '@/core/types/pinnedPage'

const { TRANSACTION_CRUD, EXCHANGE_RATE } = MAIN_BOTTOM_TAB_ROUTE

/**
 * Whether only current members of the profile can open a pin. For example, former members cannot
 * add transactions.
 */
export const isMembersOnlyPin = ({ screen: { name } }: PinTile) =>
  name === TRANSACTION_CRUD || name === EXCHANGE_RATE
