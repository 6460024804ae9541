import { DEFAULT_LANG, SAVED_LANGUAGE } from '@/core/constants/languages'
import { setItem } from '@/core/platform/keyValueStore'
import { type DateFormat, type DateInput, formatDate } from '@/core/utils/formatDate'
import type { LabelKey } from './keys'
import { LOCALES } from './locales'
import { type Dictionary, lookUpText, type PlaceholderValues } from './lookUpText'

export interface TranslateOptions extends PlaceholderValues {
  /** The language to translate to. Defaults to the current language. */
  lng?: string
}

/**
 * The result of `useTranslate`. It is a new object after each change of language, so that memoized texts
 * update.
 */
interface Translation {
  t: (key: LabelKey, options?: TranslateOptions) => string
  /**
   * Translates a text if it is a key, such as "toast.internal". Returns any other text, such as a user's
   * message, unchanged.
   */
  tText: (text: string, options?: TranslateOptions) => string
  dateFormatter: (date?: DateInput, format?: DateFormat) => string
  i18n: { language: string }
}

class TranslateService {
  private readonly listeners = new Set<() => void>()
  private translation: Translation

  constructor(
    private readonly locales: ReadonlyMap<string, Dictionary>,
    private readonly defaultLang: string,
  ) {
    this.translation = this.createTranslation('')
  }

  /**
   * Returns the code of the current language, such as "en". Empty until the app has loaded the language at
   * start.
   */
  language = (): string => this.translation.i18n.language

  translate = (key: LabelKey, options?: TranslateOptions): string =>
    this.translation.t(key, options)

  /**
   * Translates a text if it is a key, such as "toast.internal". Returns any other text, such as a user's
   * message, unchanged.
   */
  translateText = (text: string, options?: TranslateOptions): string =>
    this.translation.tText(text, options)

  /** Changes the language without saving it. */
  apply(language: string) {
    if (language === this.language()) return
    this.translation = this.createTranslation(language)
    for (const listener of this.listeners) listener()
  }

  /** Changes the language immediately. The promise resolves when the language has been saved. */
  set(language: string | null | undefined): Promise<void> {
    this.apply(language || this.defaultLang)
    return setItem(SAVED_LANGUAGE, this.language())
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener)
    return () => {
      this.listeners.delete(listener)
    }
  }

  getTranslation = () => this.translation

  private createTranslation(language: string): Translation {
    const find = (path: string, { lng = language, ...values }: TranslateOptions = {}) =>
      lookUpText(this.getDictionaries(lng), path, values)
    const t = (key: LabelKey, options?: TranslateOptions) => {
      const { text, isGroup } = find(key, options)
      return isGroup ? `"${key}" returned an object instead of string` : text
    }
    const tText = (text: string, options?: TranslateOptions) => find(text, options).text
    const dateFormatter = (date?: DateInput, format: DateFormat = 'full-date') =>
      formatDate(language, date, format)
    return { t, tText, dateFormatter, i18n: { language } }
  }

  private getDictionaries(language: string) {
    return [this.locales.get(language), this.locales.get(this.defaultLang)].filter(
      (dictionary) => dictionary !== undefined,
    )
  }
}

export default new TranslateService(new Map(Object.entries(LOCALES)), DEFAULT_LANG)
