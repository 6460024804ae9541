import { StyleSheet, View } from 'react-native'
import { MenuProviderRef, ProfileProviderRef } from '@/components/overlays/references'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getShowMenuStack, getShowProfileStack } from '@/core/store/selectors/dashboard'
import { onUpdateShowProfileStack } from '@/core/store/slices/dashboard'

/** Lies over a tablet's home while a panel is open: the first touch beside the panel closes it. */
export function CoverScreen() {
  const dispatch = useAppDispatch()
  const isMenuOpen = useAppSelector(getShowMenuStack)
  const isProfileOpen = useAppSelector(getShowProfileStack)
  if (!isMenuOpen && !isProfileOpen) return null

  const closePanel = () => {
    if (isMenuOpen) {
      MenuProviderRef.current?.close()
      return
    }
    ProfileProviderRef.current?.close()
    dispatch(onUpdateShowProfileStack(false))
  }

  return (
    <View
      style={StyleSheet.absoluteFill}
      onStartShouldSetResponder={() => {
        closePanel()
        return true
      }}
    />
  )
}
