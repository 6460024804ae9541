import { useEffect } from 'react'
import { useTranslate } from '@/core/translation/useTranslate'

/** Screen readers pronounce a page, and browsers offer to translate it, by the language that it names. */
export function usePageLanguage() {
  const { language } = useTranslate().i18n

  useEffect(() => {
    document.documentElement.lang = language
  }, [language])
}
