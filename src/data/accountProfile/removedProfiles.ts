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

/** In milliseconds. A dialog that is still closing would discard the content of the next one. */
const DIALOG_CLOSE_TIME = 400

/** Tells the user that another member has removed them from the selected profile. */
export function showRemovalDialog({ name }: AccountProfile) {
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
 * Closes everything that belongs to a deleted profile, and opens the home screen. If a form or the chat stayed open, its
 * content would be saved in the profile that is selected next.
 */
function closeDeletedProfile({ name }: AccountProfile) {
  Keyboard.dismiss()
  ChatProviderService.close()
  // Do not wait for the animation, or the chat would show the next profile's messages and mark them as read.
  store.dispatch(updateChatModalStatus(CHAT_MODAL_STATUS.CLOSE))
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

/** Removes profiles that were deleted elsewhere. If the selected one is among them, also leaves its screens. */
export function removeDeletedProfiles(profiles: AccountProfile[]) {
  const selectedId = getSelectedProfileId()
  store.dispatch(removeAccountProfile(profiles))
  const selected = profiles.find(({ _id }) => _id === selectedId)
  if (selected) closeDeletedProfile(selected)
}
