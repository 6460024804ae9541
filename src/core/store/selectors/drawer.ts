import { createDeepEqualSelector } from '@/core/store/createDeepEqualSelector'
import type { RootState } from '@/core/store/rootReducer'

export const selectDrawerState = (state: RootState) => state.drawer

export const getIsOpenDrawer = createDeepEqualSelector([selectDrawerState], ({ isOpen }) => isOpen)
export const getIsActiveDrawer = createDeepEqualSelector(
  [selectDrawerState],
  ({ isDisable }) => isDisable,
)
export const getIsActiveHomeDrawer = createDeepEqualSelector(
  [selectDrawerState],
  ({ isActiveHome }) => isActiveHome,
)
export const getIsActiveMenuDrawer = createDeepEqualSelector(
  [selectDrawerState],
  ({ isActiveMenu }) => isActiveMenu,
)
export const getIsActiveProfileSettingsDrawer = createDeepEqualSelector(
  [selectDrawerState],
  ({ isActiveProfileSettings }) => isActiveProfileSettings,
)
export const getRouterActiveDrawer = createDeepEqualSelector(
  [selectDrawerState],
  ({ routerActiveDrawer }) => routerActiveDrawer,
)
