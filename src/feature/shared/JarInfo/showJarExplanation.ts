import { ModalProviderService } from '@/components/overlays/references'
import { COLORS } from '@/core/constants'
import TranslateService from '@/core/translation/TranslateService'
import { category } from '@/core/utils/category'

/**
 * Opens a dialog that explains what a jar (budget) is for. Does nothing if there is no explanation.
 */
export function showJarExplanation(jar: string) {
  const { whatIs } = category(jar)
  if (!whatIs) return
  ModalProviderService.show({
    iconName: 'info',
    iconProps: { color: COLORS.INFO50 },
    title: TranslateService.translate(whatIs.label),
    content: TranslateService.translate(whatIs.message),
    customButtonsLayout: {
      direction: 'column',
      buttons: [
        {
          labelButton: TranslateService.translate('transactionTotalDetail.gotIt'),
          typeButton: 'primary',
          onPressButton: ModalProviderService.close,
        },
      ],
    },
  })
}
