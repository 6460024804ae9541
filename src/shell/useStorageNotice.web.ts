import { useEffect } from 'react'
import { ModalProviderService } from '@/components/overlays/references'
import { keepsData } from '@/core/platform/lastingStorage'
import TranslateService from '@/core/translation/TranslateService'

const show = () =>
  ModalProviderService.show({
    iconName: 'warning',
    title: TranslateService.translate('modal.nothingStays'),
    content: TranslateService.translate('modal.nothingStaysContent'),
    labelButtonNo: TranslateService.translate('tryAgain'),
    onPressNo: () => location.reload(),
    labelButtonYes: TranslateService.translate('button.gotIt'),
  })

/** Tells who comes in through a browser that keeps nothing, before anything is recorded. */
export function useStorageNotice() {
  useEffect(() => {
    keepsData().then((isKept) => {
      if (!isKept) show()
    })
  }, [])
}
