/** Does nothing, because only web pages declare their language. */
export function useSetPageLanguage() {}
