/** Only a page names its language. */
export function usePageLanguage() {}
