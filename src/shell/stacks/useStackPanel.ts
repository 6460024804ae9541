import type { NavigationContainerRefWithCurrent } from '@react-navigation/native'
import type { ActionCreatorWithPayload } from '@reduxjs/toolkit'
import { type RefObject, useImperativeHandle } from 'react'
import type { SideSheetHandle } from '@/components/overlays/references'
import type { RouteParams } from '@/core/navigation/routeParams'
import { useBackPress } from '@/core/platform/useBackPress'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import type { RootState } from '@/core/store/rootReducer'

interface StackPanelSource {
  /** By which any part of the app opens and closes the panel. */
  reference: RefObject<SideSheetHandle | null>
  navigator: NavigationContainerRefWithCurrent<RouteParams>
  getIsOpen: (state: RootState) => boolean
  setIsOpen: ActionCreatorWithPayload<boolean>
}

/**
 * Tells whether a panel beside a tablet's home is open, which stands in the store for all who ask. The back
 * button leaves its screens one by one.
 */
export function useStackPanel({ reference, navigator, getIsOpen, setIsOpen }: StackPanelSource) {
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
