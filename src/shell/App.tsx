/*
 * Wires up the app-wide providers around the session gate and the navigation. The error boundary
 * is outermost, so it also catches errors thrown while the providers render.
 */
import { QueryClientProvider } from '@tanstack/react-query'
import { useEffect } from 'react'
import { Provider } from 'react-redux'
import { RealmProvider } from '@/core/database/RealmProvider'
import { useOnlineManager } from '@/core/server/useOnlineManager'
import { useReactQuery } from '@/core/server/useReactQuery'
import { store } from '@/core/store/store'
import { useNotifications } from '@/data/notification/useNotifications'
import { DelayedLoadingIndicator } from './DelayedLoadingIndicator'
import { ErrorBoundary } from './ErrorBoundary'
import { Navigation } from './Navigation'
import { SessionGate } from './SessionGate'

/** The root component. It shows the app after the local database and the saved session are loaded. */
export function App() {
  // The hooks in this component run above the providers that it renders, so they cannot read the
  // query client, the database or the store from context.
  const { queryClient } = useReactQuery()
  const { listenNotifeeInForeground } = useNotifications()
  useOnlineManager()
  // Whatever the listener function returns becomes the cleanup of the effect.
  useEffect(listenNotifeeInForeground, [listenNotifeeInForeground])

  return (
    <ErrorBoundary>
      <QueryClientProvider client={queryClient}>
        <RealmProvider fallback={<DelayedLoadingIndicator />}>
          <Provider store={store}>
            <SessionGate>
              <Navigation />
            </SessionGate>
          </Provider>
        </RealmProvider>
      </QueryClientProvider>
    </ErrorBoundary>
  )
}
