import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { HOME_STACK } from '@/core/navigation/routes'

/** The tablet's side panel. */
export interface DrawerState {
  isOpen: boolean
  isDisable: boolean
  isActiveHome: boolean
  isActiveMenu: boolean
  isActiveProfileSettings: boolean
  idCustomRouter: string
  routerActiveDrawer: string
}

const initialState: DrawerState = {
  isOpen: true,
  isDisable: false,
  isActiveHome: true,
  isActiveMenu: false,
  isActiveProfileSettings: false,
  idCustomRouter: '',
  routerActiveDrawer: HOME_STACK.TRANSACTION_HISTORY,
}

const slice = createSlice({
  name: 'Drawer Slice',
  initialState,
  reducers: {
    /** This and the next turn the present value over when they are given none. */
    toggleDrawer(state, { payload }: PayloadAction<boolean | undefined>) {
      state.isOpen = payload ?? !state.isOpen
    },
    toggleChatProvider(state, { payload }: PayloadAction<boolean | undefined>) {
      state.isDisable = payload ?? !state.isDisable
    },
    onActiveHomeDrawer(state) {
      Object.assign(state, {
        isActiveHome: true,
        isActiveMenu: false,
        isActiveProfileSettings: false,
      })
    },
    onActiveMenuDrawer(state) {
      Object.assign(state, {
        isActiveHome: true,
        isActiveMenu: true,
        isActiveProfileSettings: false,
      })
    },
    onActiveProfileSettingsDrawer(state) {
      Object.assign(state, {
        isActiveHome: true,
        isActiveMenu: false,
        isActiveProfileSettings: true,
      })
    },
    updateRouterActiveDrawer(state, { payload }: PayloadAction<string>) {
      state.routerActiveDrawer = payload
    },
    updateIdCustomRouterDrawer(state, { payload }: PayloadAction<string>) {
      state.idCustomRouter = payload
    },
  },
})

export const {
  toggleDrawer,
  toggleChatProvider,
  onActiveHomeDrawer,
  onActiveMenuDrawer,
  onActiveProfileSettingsDrawer,
  updateRouterActiveDrawer,
  updateIdCustomRouterDrawer,
} = slice.actions

export default slice
