import { startErrorReporting } from '@/core/platform/errorReporting'
import { keepSplashScreen } from '@/core/platform/splashScreen'
import { getUrlByVersion } from '@/core/server/connectionSettings'
import { meteorCore } from '@/core/server/meteorCore'
import { changeLocalLang } from '@/core/translation/language'

// What runs once, while the app loads and before anything is drawn.
startErrorReporting()
keepSplashScreen()
// Known before the saved records are: the first screen speaks the right language from the start.
changeLocalLang()
meteorCore.connect(getUrlByVersion().meteorRequest)
