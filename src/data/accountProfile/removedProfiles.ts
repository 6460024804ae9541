import { Keyboard } from 'react-native'
import {
  BottomSheetProviderService,
  ChatProviderService,
  ModalAccountProfileProviderService,
  ModalProviderService,
  PinPageProviderService,
  ProfileProviderRef,
  TransactionCRUDProviderService,
} from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import { reset } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { getAccountProfiles } from '@/core/store/selectors/accountProfile'
import { removeAccountProfile } from '@/core/store/slices/accountProfile'
import { CHAT_MODAL_STATUS, updateChatModalStatus } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import type { AccountProfile } from '@/core/types/accountProfile'

/** The time in milliseconds until the previous dialog has closed. A dialog that opens earlier loses its content. */
const DIALOG_CLOSE_TIME = 400

/** Tells the user that another member has removed them from the selected profile. */
export function showRemovedFromProfileDialog({ name }: AccountProfile) {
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
 * Closes the chat and all forms and dialogs of a deleted profile, and opens the home screen. Otherwise, the user could
 * save an open form in the wrong profile.
 */
function closeDeletedProfile({ name }: AccountProfile) {
  Keyboard.dismiss()
  ChatProviderService.close()
  // Set the status before the closing animation ends. Otherwise, the chat would load the next profile's messages and
  // mark them as read.
  store.dispatch(updateChatModalStatus(CHAT_MODAL_STATUS.CLOSE))
  ModalProviderService.close()
  BottomSheetProviderService.close()
  TransactionCRUDProviderService.close()
  PinPageProviderService.close()
  ProfileProviderRef.current?.close()
  // Keep the profile chooser open if there are profiles left to choose from.
  if (!getAccountProfiles(store.getState()).length) ModalAccountProfileProviderService.close()
  reset(MAIN_BOTTOM_TAB_ROUTE.MAIN_BOTTOM_TAB)
  showToast({
    type: 'info',
    text1: TranslateService.translate('accountProfile.profileDeletedMessage', {
      profileName: name,
    }),
  })
}

/**
 * Removes profiles that were deleted on another device or in another browser tab. Closes the screens of the selected
 * profile if it was deleted.
 */
export function removeDeletedProfiles(deletedProfiles: AccountProfile[]) {
  const selectedId = getSelectedProfileId()
  store.dispatch(removeAccountProfile(deletedProfiles))
  const selected = deletedProfiles.find(({ _id }) => _id === selectedId)
  if (selected) closeDeletedProfile(selected)
}
