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

/** The background is visible while one header fades into the next. */
const THEME = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: COLORS.NEUTRAL0 } }

/** The root of the navigation. Rendered once the saved state is restored. */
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
            // It is not an error to navigate to a route that the current stack does not have.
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
