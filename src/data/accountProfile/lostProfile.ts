import {
  BottomSheetProviderService,
  ModalAccountProfileProviderService,
  ModalProviderService,
  PinPageProviderService,
  ProfileProviderRef,
  TransactionCRUDProviderService,
} from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import { reset } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { getAccountProfiles } from '@/core/store/selectors/accountProfile'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { AccountProfile } from '@/core/types/accountProfile'

/** A dialog that is open by chance is gone by then, with all that it was given. */
const DIALOG_TIME = 400

/** The user works in the profile that somebody has just taken them out of. */
export function tellOfRemoval({ name }: AccountProfile) {
  ModalProviderService.close()
  const { translate } = TranslateService
  setTimeout(
    () =>
      ModalProviderService.show({
        iconName: 'warning',
        title: translate('profileSharing.titleModalRemoved', { profileName: name }),
        content: translate('profileSharing.contentModalRemoved'),
        customButtonsLayout: {
          direction: 'column',
          buttons: [
            {
              labelButton: translate('button.gotIt'),
              typeButton: 'primary',
              onPressButton: ModalProviderService.close,
            },
          ],
        },
      }),
    DIALOG_TIME,
  )
}

/**
 * The profile in which the user works has been deleted, and another one is selected in its place.
 * Whatever is open was about the deleted one: a form would be saved in the wrong ledger.
 */
export function leaveDeletedProfile({ name }: AccountProfile) {
  ModalProviderService.close()
  BottomSheetProviderService.close()
  TransactionCRUDProviderService.close()
  PinPageProviderService.close()
  ProfileProviderRef.current?.close()
  // Without any profile there is nothing to choose from.
  if (!getAccountProfiles(store.getState()).length) ModalAccountProfileProviderService.close()
  reset(MAIN_BOTTOM_TAB_ROUTE.MAIN_BOTTOM_TAB)
  showToast({
    type: 'info',
    text1: TranslateService.translate('accountProfile.profileDeletedMessage', {
      profileName: name,
    }),
  })
}
