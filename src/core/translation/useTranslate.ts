import { useSyncExternalStore } from 'react'
import TranslateService from './TranslateService'

/**
 * Returns functions that translate texts and format dates. Re-renders the component when the language
 * changes.
 */
export function useTranslate() {
  return useSyncExternalStore(TranslateService.subscribe, TranslateService.getTranslation)
}
