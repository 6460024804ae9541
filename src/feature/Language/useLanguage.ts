/*
 * Holds the selected language and applies it. The saved language is read once after mounting and
 * becomes the first selection. `applyLanguage` switches the app first, then shows a toast in the
 * settings, and finally sends the language to the user's profile. If switching fails, the later
 * steps are skipped, so the profile does not receive a language that the app could not load.
 */
import { useEffect, useState } from 'react'
import { showToast } from '@/components/ToastMessage/showToast'
import { DeviceScale, SAVED_LANGUAGE } from '@/core/constants'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { getItem } from '@/core/platform/keyValueStore'
import TranslateService from '@/core/translation/TranslateService'
import { useTranslate } from '@/core/translation/useTranslate'
import { useSingleRun } from '@/core/utils/useSingleRun'
import { refreshPins } from '@/data/pinPage/refreshPins'
import { reportFailure } from '@/data/shared/reportFailure'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { useUserByDDP } from '@/data/user/useUserByDDP'
import { LANGUAGE_DATA, type LanguageChoice } from './languages'

async function readSavedLanguage() {
  // Falls back to the first language if none is saved or the saved one is not in the list.
  const savedLanguage = await getItem(SAVED_LANGUAGE)
  return LANGUAGE_DATA.find(({ value }) => value === savedLanguage) ?? LANGUAGE_DATA[0]
}

export function useLanguage() {
  const { t } = useTranslate()
  const { fromAuthStack = false } = useRouteParams<'MAIN_LANGUAGE' | 'AUTHENTICATE_LANGUAGE'>()
  const { goBackAfterTimeOut } = useCommonFunction()
  const { updateUserProfile } = useUserByDDP()
  const [selectedItemLang, setSelectedLangItem] = useState<LanguageChoice>()

  useEffect(() => {
    // A failed read also selects the first language, so that the selection does not stay empty.
    readSavedLanguage().then(setSelectedLangItem, () => setSelectedLangItem(LANGUAGE_DATA[0]))
  }, [])

  const applyLanguage = useSingleRun(async () => {
    // Happens when the button is pressed before the saved language has been read.
    if (!selectedItemLang) {
      showToast({ type: 'error', text1: t('toast.plsSelectLang') })
      return
    }
    const language = selectedItemLang.value
    try {
      await TranslateService.set(language)
    } catch (error) {
      reportFailure('useLanguage.applyLanguage', error)
      return
    }
    if (!fromAuthStack) {
      // `t` still translates into the previous language until the next render.
      const text1 = TranslateService.translate('toast.updatedLanguageSuccess')
      showToast({ type: 'success', text1 })
      // On a tablet the screen stays open after the change.
      if (!DeviceScale.isTablet()) goBackAfterTimeOut()
    }
    // Not awaited, so that the user can select another language meanwhile. Reloads the pins,
    // because the server translates the titles of the default pins.
    updateUserProfile({ language }).then(refreshPins)
  })

  return {
    selectedItemLang,
    setSelectedLangItem,
    applyLanguage,
    labelButton: t(fromAuthStack ? 'button.continue' : 'button.apply'),
  }
}
