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
  const saved = await getItem(SAVED_LANGUAGE)
  return LANGUAGE_DATA.find(({ value }) => value === saved) ?? LANGUAGE_DATA[0]
}

export function useLanguage() {
  const { t } = useTranslate()
  const { fromAuthStack = false } = useRouteParams<'MAIN_LANGUAGE' | 'AUTHENTICATE_LANGUAGE'>()
  const { goBackAfterTimeOut } = useCommonFunction()
  const { updateUserProfile } = useUserByDDP()
  const [selectedItemLang, setSelectedLangItem] = useState<LanguageChoice>()

  useEffect(() => {
    readSavedLanguage().then(setSelectedLangItem, () => setSelectedLangItem(LANGUAGE_DATA[0]))
  }, [])

  const applyLanguage = useSingleRun(async () => {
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
      // In the language that was just chosen, which this drawing does not speak yet.
      const text1 = TranslateService.translate('toast.updatedLanguageSuccess')
      showToast({ type: 'success', text1 })
      if (!DeviceScale.isTablet()) goBackAfterTimeOut()
    }
    // Not waited for: who thinks again may choose anew at once. The server names its own pinned pages
    // in the account's language.
    updateUserProfile({ language }).then(refreshPins)
  })

  return {
    selectedItemLang,
    setSelectedLangItem,
    applyLanguage,
    labelButton: t(fromAuthStack ? 'button.continue' : 'button.apply'),
  }
}
