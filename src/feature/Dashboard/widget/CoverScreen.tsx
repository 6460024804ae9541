import { StyleSheet } from 'react-native'
import { MenuProviderRef, ProfileProviderRef } from '@/components/overlays/references'
import { Touchable } from '@/components/Touchable/Touchable'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getShowMenuStack, getShowProfileStack } from '@/core/store/selectors/dashboard'
import { onUpdateShowProfileStack } from '@/core/store/slices/dashboard'
import { useTranslate } from '@/core/translation/useTranslate'

/** Covers the home screen of a tablet while a panel is open, and closes the panel on a press. */
export function CoverScreen() {
  const { t } = useTranslate()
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
    <Touchable
      accessibilityLabel={t('control.close')}
      // With `onPressIn`, the panel would close too early: the browser would then click the control
      // underneath.
      onPress={closePanel}
      style={StyleSheet.absoluteFill}
    />
  )
}
