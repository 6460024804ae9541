import { DEFAULT_LANG, SAVED_LANGUAGE, SUPPORTED_LANGUAGE } from '@/core/constants/languages'
import { getDeviceLocale } from '@/core/platform/deviceLocale'
import { getItem } from '@/core/platform/keyValueStore'
import { LoggerService } from '@/core/utils/logger'
import TranslateService from './TranslateService'

/** The language applied last, otherwise the device's if the app speaks it, or the given one. */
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

/** The language of the first screen. It is not saved: without a choice the app follows the device. */
export async function changeLocalLang() {
  TranslateService.apply(await getLang(DEFAULT_LANG))
}
