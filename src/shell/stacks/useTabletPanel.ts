import type { NavigationContainerRefWithCurrent } from '@react-navigation/native'
import type { ActionCreatorWithPayload } from '@reduxjs/toolkit'
import { type RefObject, useImperativeHandle } from 'react'
import type { SideSheetHandle } from '@/components/overlays/references'
import type { RouteParams } from '@/core/navigation/routeParams'
import { useBackPress } from '@/core/platform/useBackPress'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import type { RootState } from '@/core/store/rootReducer'

interface TabletPanelOptions {
  /** Other modules use this reference to open and close the panel. */
  reference: RefObject<SideSheetHandle | null>
  navigator: NavigationContainerRefWithCurrent<RouteParams>
  getIsOpen: (state: RootState) => boolean
  setIsOpen: ActionCreatorWithPayload<boolean>
}

/**
 * Opens and closes a panel beside the home screen on tablets. The device's back button returns to the panel's
 * previous screen or, on its first screen, closes the panel. Returns whether the panel is open.
 */
export function useTabletPanel({ reference, navigator, getIsOpen, setIsOpen }: TabletPanelOptions) {
  const dispatch = useAppDispatch()
  const isOpen = useAppSelector(getIsOpen)
  const close = () => dispatch(setIsOpen(false))

  useImperativeHandle(reference, () => ({ expand: () => dispatch(setIsOpen(true)), close }))
  useBackPress(isOpen, () => {
    if (navigator.isReady() && navigator.canGoBack()) navigator.goBack()
    else close()
  })

  return isOpen
}
