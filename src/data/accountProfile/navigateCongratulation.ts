import { navigate, reset } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { waitForInteractions } from '@/core/utils/runAfterInteractions'

/**
 * Opens the congratulation screen for a new profile, where the user continues to the choice of a currency. The back
 * button opens the home screen instead of the form, so that the user does not create the profile twice.
 */
export async function navigateCongratulation(newProfileId: string, fromAuthStack: boolean) {
  const chooseCurrency = () => {
    store.dispatch(setSelectedAccountProfileId(newProfileId))
    navigate(MAIN_BOTTOM_TAB_ROUTE.MAIN_CURRENCY, { isSelectProfile: true, fromAuthStack })
  }
  // After the first profile is added, it takes a moment until the stack with this screen is mounted.
  await waitForInteractions()
  reset(MAIN_BOTTOM_TAB_ROUTE.MAIN_BOTTOM_TAB)
  navigate(MAIN_BOTTOM_TAB_ROUTE.CONGRATULATION, {
    description: TranslateService.translate('toast.addNewProfileSuccess'),
    myOnPress: chooseCurrency,
  })
}
