import { useSetHeaderOptions } from '@/components/AppHeader/useSetHeaderOptions'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { goBack } from '@/core/navigation/navigationRef'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { useTranslate } from '@/core/translation/useTranslate'
import { PinPageEditor } from './widget/PinPageEditor'

/** A phone pins a page, and changes a pin, on a screen of its own. */
export function PinPageScreen() {
  const { t } = useTranslate()
  const params = useRouteParams<'PIN_PAGE'>()
  useSetHeaderOptions({ title: t(params.pinPageData ? 'pinPage.editPinPage' : 'pinPage.title') })

  return (
    <SafeAreaViewProvider insetsBottom>
      <PinPageEditor params={params} leave={goBack} />
    </SafeAreaViewProvider>
  )
}
