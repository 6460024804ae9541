/*
 * Warns with a dialog when the browser does not keep data. The check runs once after mounting, and
 * the dialog offers to carry on or to load the page again.
 */
import { useEffect } from 'react'
import { ModalProviderService } from '@/components/overlays/references'
import { keepsData } from '@/core/platform/lastingStorage'
import TranslateService from '@/core/translation/TranslateService'

/**
 * A function, so that the texts are translated when the dialog opens and not when the module
 * loads.
 */
const show = () =>
  ModalProviderService.show({
    iconName: 'warning',
    title: TranslateService.translate('modal.nothingStays'),
    content: TranslateService.translate('modal.nothingStaysContent'),
    customButtonsLayout: {
      direction: 'column',
      buttons: [
        {
          typeButton: 'primary',
          labelButton: TranslateService.translate('button.gotIt'),
          onPressButton: ModalProviderService.close,
        },
        {
          typeButton: 'secondary',
          labelButton: TranslateService.translate('tryAgain'),
          // Loading anew repeats the check from the start.
          onPressButton: () => location.reload(),
        },
      ],
    },
  })

/** Tells who comes in through a browser that keeps nothing, before anything is recorded. */
export function useStorageNotice() {
  useEffect(() => {
    keepsData().then((isKept) => {
      if (!isKept) show()
    })
  }, [])
}
