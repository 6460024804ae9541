/** Not needed on phones. Only web pages declare their language. */
export function useSetPageLanguage() {}
