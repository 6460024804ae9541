import { useNavigation } from '@react-navigation/native'
import { useSetHeaderOptions } from '@/components/AppHeader/useSetHeaderOptions'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { useTranslate } from '@/core/translation/useTranslate'
import { PinPageEditor } from './widget/PinPageEditor'

/** Screen that creates or edits a pin on a phone. */
export function PinPageScreen() {
  const { t } = useTranslate()
  const navigation = useNavigation()
  const params = useRouteParams<'PIN_PAGE'>()
  useSetHeaderOptions({ title: t(params.pinPageData ? 'pinPage.editPinPage' : 'pinPage.title') })

  /** Does nothing if the user has left the screen while the pin was being saved. */
  const goBack = () => {
    if (navigation.isFocused()) navigation.goBack()
  }

  return (
    <SafeAreaViewProvider insetsBottom>
      <PinPageEditor params={params} onClose={goBack} />
    </SafeAreaViewProvider>
  )
}
