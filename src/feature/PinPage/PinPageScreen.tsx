import { useNavigation } from '@react-navigation/native'
import { useSetHeaderOptions } from '@/components/AppHeader/useSetHeaderOptions'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { useTranslate } from '@/core/translation/useTranslate'
import { PinPageEditor } from './widget/PinPageEditor'

/** Phone screen that creates or edits a pin, which is a shortcut to another screen. */
export function PinPageScreen() {
  const { t } = useTranslate()
  const navigation = useNavigation()
  const params = useRouteParams<'PIN_PAGE'>()
  useSetHeaderOptions({ title: t(params.pinPageData ? 'pinPage.editPinPage' : 'pinPage.title') })

  /** Goes back, unless the user has already left the screen while the pin was being saved. */
  const goBack = () => {
    if (navigation.isFocused()) navigation.goBack()
  }

  return (
    <SafeAreaViewProvider insetsBottom>
      <PinPageEditor params={params} onClose={goBack} />
    </SafeAreaViewProvider>
  )
}
