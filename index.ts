/*
 * Loads the start-up module before the rest, then registers the app inside error reporting.
 */
import '@/shell/startUp'
import { registerRootComponent } from 'expo'
import { withErrorReporting } from '@/core/platform/errorReporting'
import { App } from '@/shell/App'

registerRootComponent(withErrorReporting(App))
