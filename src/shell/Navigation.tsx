import { DefaultTheme, NavigationContainer } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { KeyboardProvider } from 'react-native-keyboard-controller'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { COLORS } from '@/core/constants'
import { navigationRef } from '@/core/navigation/navigationRef'
import { useScreenTrackingAnalytics } from '@/core/navigation/useScreenTrackingAnalytics'
import { useNotifications } from '@/data/notification/useNotifications'
import { AppNavigator } from './AppNavigator'
import { handleNavigationReady } from './handleNavigationReady'
import { Overlays } from './Overlays'
import { useBrowserBackButton } from './useBrowserBackButton'
import { useBrowserTabSync } from './useBrowserTabSync'
import { useLoadingOverlay } from './useLoadingOverlay'
import { useSetPageLanguage } from './useSetPageLanguage'
import { useSignOutOnSessionEnd } from './useSignOutOnSessionEnd'
import { useUpdateTitleAndFocus } from './useUpdateTitleAndFocus'

/** Sets a white background, which is visible for a moment when the header changes. */
const THEME = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: COLORS.NEUTRAL0 } }

/** The navigation container, with everything that must run as long as the app is open. */
export function Navigation() {
  const { askForNotifications } = useNotifications()
  const { onStateChange } = useScreenTrackingAnalytics()
  useLoadingOverlay()
  useBrowserBackButton()
  useEffect(() => {
    askForNotifications()
  }, [askForNotifications])
  useBrowserTabSync()
  useSignOutOnSessionEnd()
  useSetPageLanguage()
  useUpdateTitleAndFocus()

  return (
    <SafeAreaProvider>
      <GestureHandlerRootView style={styles.root}>
        <KeyboardProvider>
          <NavigationContainer
            ref={navigationRef}
            theme={THEME}
            onReady={handleNavigationReady}
            onStateChange={onStateChange}
            // Ignores requests for screens that the current session does not have, such as the home screen
            // after signing out.
            onUnhandledAction={() => {}}
            documentTitle={{ enabled: false }}
          >
            <AppNavigator />
            <Overlays />
          </NavigationContainer>
        </KeyboardProvider>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  )
}

const styles = StyleSheet.create({ root: { flex: 1 } })
