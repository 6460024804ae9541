import { useNavigation } from '@react-navigation/native'
import { useSetHeaderOptions } from '@/components/AppHeader/useSetHeaderOptions'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { useTranslate } from '@/core/translation/useTranslate'
import { PinPageEditor } from './widget/PinPageEditor'

/** A phone pins a page, and changes a pin, on a screen of its own. */
export function PinPageScreen() {
  const { t } = useTranslate()
  const navigation = useNavigation()
  const params = useRouteParams<'PIN_PAGE'>()
  useSetHeaderOptions({ title: t(params.pinPageData ? 'pinPage.editPinPage' : 'pinPage.title') })

  /** Who has left while the pin was saved stays where that led. */
  const leave = () => {
    if (navigation.isFocused()) navigation.goBack()
  }

  return (
    <SafeAreaViewProvider insetsBottom>
      <PinPageEditor params={params} leave={leave} />
    </SafeAreaViewProvider>
  )
}
