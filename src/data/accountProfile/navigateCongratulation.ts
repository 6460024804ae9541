import { navigate, reset } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { waitForInteractions } from '@/core/utils/runAfterInteractions'

/**
 * Opens the congratulation screen for a new profile. From there, the user chooses the currency. The back button leads
 * to the home screen, because a user who returned to the form might create the profile again.
 */
export async function navigateCongratulation(profileId: string, fromAuthStack: boolean) {
  const chooseCurrency = () => {
    store.dispatch(setSelectedAccountProfileId(profileId))
    navigate(MAIN_BOTTOM_TAB_ROUTE.MAIN_CURRENCY, { isSelectProfile: true, fromAuthStack })
  }
  // A user's first profile mounts the stack with this screen, which takes a moment.
  await waitForInteractions()
  reset(MAIN_BOTTOM_TAB_ROUTE.MAIN_BOTTOM_TAB)
  navigate(MAIN_BOTTOM_TAB_ROUTE.CONGRATULATION, {
    description: TranslateService.translate('toast.addNewProfileSuccess'),
    myOnPress: chooseCurrency,
  })
}
