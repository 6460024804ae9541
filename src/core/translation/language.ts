import { DEFAULT_LANG, SAVED_LANGUAGE, SUPPORTED_LANGUAGE } from '@/core/constants/languages'
import { getDeviceLocale } from '@/core/platform/deviceLocale'
import { getItem } from '@/core/platform/keyValueStore'
import { LoggerService } from '@/core/utils/logger'
import TranslateService from './TranslateService'

/**
 * Returns the saved language. If there is none, returns the device's language if the app supports it,
 * otherwise the default.
 */
export async function getLang(defaultLang: string): Promise<string> {
  try {
    const saved = await getItem(SAVED_LANGUAGE)
    if (saved) return saved

    const [deviceLanguage] = getDeviceLocale().split(/[-_]/)
    return SUPPORTED_LANGUAGE.find((language) => language === deviceLanguage) ?? defaultLang
  } catch (error) {
    LoggerService({ funcName: 'getLang', text: error })
    return defaultLang
  }
}

/**
 * Applies the language when the app starts, without saving it. The app follows the device's language until
 * the user chooses one.
 */
export async function changeLocalLang() {
  TranslateService.apply(await getLang(DEFAULT_LANG))
}
