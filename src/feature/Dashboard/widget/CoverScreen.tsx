import { StyleSheet } from 'react-native'
import { MenuProviderRef, ProfileProviderRef } from '@/components/overlays/references'
import { Touchable } from '@/components/Touchable/Touchable'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getShowMenuStack, getShowProfileStack } from '@/core/store/selectors/dashboard'
import { onUpdateShowProfileStack } from '@/core/store/slices/dashboard'
import { useTranslate } from '@/core/translation/useTranslate'

/** Lies over a tablet's home while a panel is open: the first touch beside the panel closes it. */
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
      // Not before the finger is up: in a browser the rest of its touch would press what is beneath.
      onPress={closePanel}
      style={StyleSheet.absoluteFill}
    />
  )
}
