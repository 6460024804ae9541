import { navigate, reset } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { interactionsDone } from '@/core/utils/afterInteractions'

/**
 * Opens the screen that follows the making of a profile and leads on to the profile's currency. Back
 * from there is home, not the screen that made the profile: a person would make another one.
 */
export async function navigateCongratulation(profileId: string, fromAuthStack: boolean) {
  const chooseCurrency = () => {
    store.dispatch(setSelectedAccountProfileId(profileId))
    navigate(MAIN_BOTTOM_TAB_ROUTE.MAIN_CURRENCY, { isSelectProfile: true, fromAuthStack })
  }
  // A first profile brings the stack that has this screen, and that takes a moment to be drawn.
  await interactionsDone()
  reset(MAIN_BOTTOM_TAB_ROUTE.MAIN_BOTTOM_TAB)
  navigate(MAIN_BOTTOM_TAB_ROUTE.CONGRATULATION, {
    description: TranslateService.translate('toast.addNewProfileSuccess'),
    myOnPress: chooseCurrency,
  })
}
