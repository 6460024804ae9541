import type { ColorKey } from '@/core/constants/colors'
import type { TransactionFilter } from './transaction'

export interface PinnedScreen {
  /** The route name of the screen that the pin opens. */
  name: string
  path?: string | null
  params?: Record<string, unknown>
}

/** The sort order of a pin. Its values are the same as in a `TransactionSort`. */
export interface PinnedSort {
  type: number
  orderBy: number
  groupBy: number | null
}

export interface PinnedPage {
  _id: string
  accountProfileId?: string
  screen: PinnedScreen
  type: 'DEFAULT' | 'CUSTOM'
  title: string
  iconName: string
  color: ColorKey
  filters: TransactionFilter
  sort?: PinnedSort | null
  isNew?: boolean
  isQuickPin?: boolean
  createdAt?: string | number | null
  modifiedAt?: string | number | null
}

/** The fields of a pin that its tile shows. */
export interface PinTile extends Pick<PinnedPage, '_id' | 'type' | 'title' | 'iconName' | 'color'> {
  screen: Pick<PinnedScreen, 'name'>
}
