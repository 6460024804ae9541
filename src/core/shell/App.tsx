import { QueryClientProvider } from '@tanstack/react-query'
import { useFonts } from 'expo-font'
import { useEffect } from 'react'
import { ActivityIndicator, StyleSheet } from 'react-native'
import { Provider } from 'react-redux'
import { FONT_FILES } from '@/core/assets/fontFiles'
import { COLORS } from '@/core/constants'
import { RealmProvider } from '@/core/database/RealmProvider'
import { useOnlineManager } from '@/core/session/useOnlineManager'
import { useReactQuery } from '@/core/session/useReactQuery'
import { PersistGate } from '@/core/store/PersistGate'
import { store } from '@/core/store/store'
import { useNotifications } from '@/data/notification/useNotifications'
import { FailureBoundary } from './FailureBoundary'
import { Navigation } from './Navigation'

/** The root component: opens what the app keeps on the device, then draws the navigation. */
export function App() {
  const { queryClient } = useReactQuery()
  const [areFontsLoaded, fontError] = useFonts(FONT_FILES)
  const { listenNotifeeInForeground } = useNotifications()
  useOnlineManager()
  useEffect(listenNotifeeInForeground, [listenNotifeeInForeground])

  // A font that cannot be loaded is no reason to keep a person out of the app.
  if (!areFontsLoaded && !fontError) return null

  return (
    <FailureBoundary>
      <QueryClientProvider client={queryClient}>
        <RealmProvider
          fallback={<ActivityIndicator color={COLORS.PRIMARY70} style={styles.wait} />}
        >
          <Provider store={store}>
            <PersistGate>
              <Navigation />
            </PersistGate>
          </Provider>
        </RealmProvider>
      </QueryClientProvider>
    </FailureBoundary>
  )
}

const styles = StyleSheet.create({ wait: { flex: 1 } })
