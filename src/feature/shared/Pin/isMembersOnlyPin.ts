import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import type { PinTile } from '@/core/types/pinnedPage'

const { TRANSACTION_CRUD, EXCHANGE_RATE } = MAIN_BOTTOM_TAB_ROUTE

/**
 * Whether a pin is only for members of the profile. Former members can view past transactions, but not add
 * new ones.
 */
export const isMembersOnlyPin = ({ screen: { name } }: PinTile) =>
  name === TRANSACTION_CRUD || name === EXCHANGE_RATE
