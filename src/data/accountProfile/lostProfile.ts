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

/** In milliseconds. A dialog that is still closing would discard the content of the next one. */
const DIALOG_CLOSE_TIME = 400

/** Tells the user that another member has removed them from the selected profile. */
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
    DIALOG_CLOSE_TIME,
  )
}

/**
 * Closes everything that belongs to a deleted profile, and opens the home screen. If a form stayed open, it would be
 * saved in the profile that is selected next.
 */
export function leaveDeletedProfile({ name }: AccountProfile) {
  ModalProviderService.close()
  BottomSheetProviderService.close()
  TransactionCRUDProviderService.close()
  PinPageProviderService.close()
  ProfileProviderRef.current?.close()
  // The profile chooser can stay open unless it is empty.
  if (!getAccountProfiles(store.getState()).length) ModalAccountProfileProviderService.close()
  reset(MAIN_BOTTOM_TAB_ROUTE.MAIN_BOTTOM_TAB)
  showToast({
    type: 'info',
    text1: TranslateService.translate('accountProfile.profileDeletedMessage', {
      profileName: name,
    }),
  })
}
