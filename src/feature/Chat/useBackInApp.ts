import { useEffect } from 'react'
import { BackHandler } from 'react-native'
import { DeviceScale } from '@/core/constants'
import { chatNavigationRef, goBack, navigationRef } from '@/core/navigation/navigationRef'

/**
 * For Android, while the chat is closed: its container would take the back button for a thread that was
 * left open and that nobody sees. The latest to listen is asked first, so this begins after the container.
 */
export function useBackInApp(isActive: boolean) {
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
