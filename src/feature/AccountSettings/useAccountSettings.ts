/*
 * Supplies the account settings page with values from the store and with handlers that save
 * changes through `useUserByDDP`. Edits of the name and the picture both pass through `update`,
 * which shows the success message. A selected picture is kept in local state and takes priority
 * over the stored one until its save ends.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import type { PickedImage } from '@/components/ImagePicker/pickImage'
import { ModalProviderService } from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import { useUserByDDP } from '@/data/user/useUserByDDP'

export function useAccountSettings() {
  const { t } = useTranslate()
  const navigation = useNavigation()
  const userInfo = useAppSelector(getUserInfo)
  const { updateUserProfile } = useUserByDDP()
  const [pickedImage, setPickedImage] = useState<PickedImage>()
  const [isLoading, setLoading] = useState(false)

  // A missing `hasPass` counts as no password, so the user is offered to set one.
  const hasPass = userInfo?.profile?.hasPass === true
  const name = userInfo?.profile?.name ?? ''

  async function update(
    changes: Parameters<typeof updateUserProfile>[0],
    successKey: TranslationKey,
  ) {
    // `updateUserProfile` reports a failure itself and resolves with `success: false`, so nothing
    // has to be caught or shown here.
    const { success } = await updateUserProfile(changes)
    if (success) showToast({ type: 'success', text1: t(successKey) })
  }

  /** Shows the new picture immediately. If saving fails, the old picture returns. */
  async function onSetImageUri(image: PickedImage) {
    setPickedImage(image)
    await update(
      { profilePic: image.thumbnailUri, imgBase64: image.imgBase64 },
      'toast.avatarUpdated',
    )
    // Removes only its own picture. If the user selects B while A is being saved, the end of A
    // leaves B on the screen.
    setPickedImage((current) => (current === image ? undefined : current))
  }

  function changeName(text: string) {
    // " An " is saved as "An". Blank text, including the single space that the dialog starts with
    // when there is no name, sends nothing.
    const newName = text.trim()
    if (newName !== '') update({ name: newName }, 'toast.nameUpdated')
  }

  const onShowEditUserName = () =>
    ModalProviderService.show({
      title: t('accountSettings.changeUserName'),
      // An empty `inputValue` would hide the dialog's text field.
      inputValue: name || ' ',
      labelButtonNo: t('accountSettings.cancel'),
      labelButtonYes: t('accountSettings.save'),
      isDisableBackdropPress: true,
      onChangeValue: changeName,
    })

  // Also serves as the title of the password screen, so the button and that screen agree.
  const passwordLabel = t(
    hasPass ? 'accountSettings.changePassword' : 'accountSettings.setPassword',
  )

  /** On a tablet, opens the screen inside the current panel. */
  const goToChangeOrSetPassword = () =>
    navigation.navigate(MAIN_BOTTOM_TAB_ROUTE.CHANGE_PASSWORD, {
      isSetPassword: !hasPass,
      title: passwordLabel,
    })

  // `isLoading` changes only through `setLoading`, which the avatar picker receives. Saving a name
  // or a picture does not set it.
  return {
    name,
    email: userInfo?.emails?.[0]?.address ?? '',
    picture: pickedImage?.thumbnailUri ?? userInfo?.profile?.profile_pic,
    passwordLabel,
    onSetImageUri,
    onShowEditUserName,
    goToChangeOrSetPassword,
    isLoading,
    setLoading,
  }
}
