import { useSyncExternalStore } from 'react'
import TranslateService from './TranslateService'

/** The texts of a screen, which is drawn again when the language changes. */
export function useTranslate() {
  return useSyncExternalStore(TranslateService.subscribe, TranslateService.getTranslation)
}
