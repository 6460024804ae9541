import { useEffect } from 'react'
import { BackHandler } from 'react-native'
import { DeviceScale } from '@/core/constants'
import { chatNavigationRef, goBack, navigationRef } from '@/core/navigation/navigationRef'

/**
 * Handles Android's back button while the chat is closed. Otherwise, the button would close a
 * thread in the hidden chat instead of the current screen. Android calls the last listener first,
 * so this hook must run after the chat's navigation container has mounted.
 */
export function useBackButtonOutsideChat(isActive: boolean) {
  useEffect(() => {
    if (!isActive || !DeviceScale.isAndroid()) return
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      if (!chatNavigationRef.isReady() || !chatNavigationRef.canGoBack()) return false
      if (navigationRef.canGoBack()) goBack()
      else BackHandler.exitApp()
      return true
    })
    return () => listener.remove()
  }, [isActive])
}
