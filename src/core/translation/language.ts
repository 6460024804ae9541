import { DEFAULT_LANG, SAVED_LANGUAGE, SUPPORTED_LANGUAGE } from '@/core/constants/languages'
import { getDeviceLocale } from '@/core/platform/deviceLocale'
import { getItem } from '@/core/platform/keyValueStore'
import { LoggerService } from '@/core/utils/logger'
import TranslateService from './TranslateService'

/** Returns the saved language, or else the language of the device if it is supported, or else the default. */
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
 * Applies the language at start. Does not save it: until the user chooses a language, the app uses the one of
 * the device.
 */
export async function changeLocalLang() {
  TranslateService.apply(await getLang(DEFAULT_LANG))
}
