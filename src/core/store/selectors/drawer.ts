/*
 * Tells whether the drawer is open, according to the `drawer` slice.
 */
import { createDeepEqualSelector } from '@/core/store/createDeepEqualSelector'
import type { RootState } from '@/core/store/rootReducer'

const selectDrawer = (state: RootState) => state.drawer

export const getIsOpenDrawer = createDeepEqualSelector([selectDrawer], ({ isOpen }) => isOpen)
