import { DEFAULT_LANG, SAVED_LANGUAGE } from '@/core/constants/languages'
import { setItem } from '@/core/platform/keyValueStore'
import { type DateFormat, type DateInput, formatDate } from '@/core/utils/formatDate'
import type { LabelKey } from './keys'
import { LOCALES } from './locales'
import { type Dictionary, lookup, type PlaceholderValues } from './lookup'

export interface TranslateOptions extends PlaceholderValues {
  /** Looks this one text up in the named language, whatever the current one is. */
  lng?: string
}

/** What a screen draws with. A new object for every language, so that memoised texts follow it. */
interface Translation {
  t: (key: LabelKey, options?: TranslateOptions) => string
  /** For texts that may be a key or somebody's own words, such as a chat message. */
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
    this.translation = this.translationFor('')
  }

  /** The current language's code; empty until one has been applied at start. */
  language = (): string => this.translation.i18n.language

  translate = (key: LabelKey, options?: TranslateOptions): string =>
    this.translation.t(key, options)

  /** For texts that may be a key or somebody's own words, such as a chat message. */
  translateText = (text: string, options?: TranslateOptions): string =>
    this.translation.tText(text, options)

  /** Changes the language until the next start. */
  apply(language: string) {
    if (language === this.language()) return
    this.translation = this.translationFor(language)
    for (const listener of this.listeners) listener()
  }

  /** Changes the language at once and remembers it; the promise is that of the writing. */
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

  private translationFor(language: string): Translation {
    const tText = (text: string, { lng = language, ...values }: TranslateOptions = {}) =>
      lookup(this.dictionariesOf(lng), text, values)
    const dateFormatter = (date?: DateInput, format: DateFormat = 'full-date') =>
      formatDate(language, date, format)
    return { t: tText, tText, dateFormatter, i18n: { language } }
  }

  private dictionariesOf(language: string) {
    return [this.locales.get(language), this.locales.get(this.defaultLang)].filter(
      (dictionary) => dictionary !== undefined,
    )
  }
}

export default new TranslateService(new Map(Object.entries(LOCALES)), DEFAULT_LANG)
