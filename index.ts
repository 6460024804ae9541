import '@/core/shell/startUp'
import { registerRootComponent } from 'expo'
import { withErrorReporting } from '@/core/platform/errorReporting'
import { App } from '@/core/shell/App'

registerRootComponent(withErrorReporting(App))
