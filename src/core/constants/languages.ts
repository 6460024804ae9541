export const SUPPORTED_LANGUAGE = ['en', 'vi'] as const

export type Language = (typeof SUPPORTED_LANGUAGE)[number]

/** The initial language, and the fallback for missing translations. */
export const DEFAULT_LANG: Language = SUPPORTED_LANGUAGE[0]

/** Returns the supported language for a code, or the default language if the code is missing or unknown. */
export const toSupportedLanguage = (code: string | null | undefined): Language =>
  SUPPORTED_LANGUAGE.find((language) => language === code) ?? DEFAULT_LANG

/** The storage key of the language that the user selected last. */
export const SAVED_LANGUAGE = '@SAVED_LANGUAGE'
