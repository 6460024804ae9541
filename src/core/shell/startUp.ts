import { startErrorReporting } from '@/core/platform/errorReporting'
import { keepSplashScreen } from '@/core/platform/splashScreen'
import { getUrlByVersion } from '@/core/server/connectionSettings'
import { meteorCore } from '@/core/server/meteorCore'

// What runs once, while the app loads and before anything is drawn.
startErrorReporting()
keepSplashScreen()
meteorCore.connect(getUrlByVersion().meteorRequest)
