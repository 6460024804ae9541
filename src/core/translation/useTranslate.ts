import { useSyncExternalStore } from 'react'
import TranslateService from './TranslateService'

/**
 * Returns the functions that translate texts and format dates, and renders again when the language changes.
 */
export function useTranslate() {
  return useSyncExternalStore(TranslateService.subscribe, TranslateService.getTranslation)
}
