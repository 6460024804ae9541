export const SUPPORTED_LANGUAGE = ['en', 'vi'] as const

export type Language = (typeof SUPPORTED_LANGUAGE)[number]

/** Also the language whose texts stand in for missing ones. */
export const DEFAULT_LANG: Language = SUPPORTED_LANGUAGE[0]

/** The language of a code. There may be none: an account has yet to choose, or the first screen to come. */
export const toLanguage = (code: string | null | undefined): Language =>
  SUPPORTED_LANGUAGE.find((language) => language === code) ?? DEFAULT_LANG

/** The device's key-value entry that holds the language the user applied last. */
export const SAVED_LANGUAGE = '@SAVED_LANGUAGE'
