import { useEffect } from 'react'
import { useTranslate } from '@/core/translation/useTranslate'

/**
 * Declares the language of the page. Screen readers need it for the right pronunciation, and browsers for
 * their translation feature.
 */
export function useSetPageLanguage() {
  const { language } = useTranslate().i18n

  useEffect(() => {
    document.documentElement.lang = language
  }, [language])
}
