/*
 * Combines the selected profile from the store with edits that are kept in local state until the
 * server answers, and builds the menu of the settings screen. An edit sets the local value, waits
 * for the request and then drops it, so that the store's value shows again. Deletion runs from the
 * menu row through a confirmation dialog to a loading overlay, and closes the settings only on
 * success. Users who have left the profile get a notice instead of the name dialog or a picture
 * upload.
 */
import { useState } from 'react'
import type { PickedImage } from '@/components/ImagePicker/pickImage'
import type { MenuSection } from '@/components/NavigatorButtons/menuRow'
import { ModalProviderService, ProfileProviderRef } from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import { DeviceScale } from '@/core/constants'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import {
  getAccountProfiles,
  getDefaultCurrency,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import { onUpdateShowProfileStack } from '@/core/store/slices/dashboard'
import { useTranslate } from '@/core/translation/useTranslate'
import { getAccountProfilePackageAsset } from '@/core/utils/labels'
import { isSharedProfile } from '@/data/accountProfile/membership'
import { useAccountProfileAPI } from '@/data/accountProfile/useAccountProfileAPI'
import { runWithLoadingOverlay } from '@/data/shared/runWithLoadingOverlay'
import { getCurrentScreenKey, goBackFromScreen } from '@/data/shared/useCommonFunction'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'

/** Provides the actions to edit, delete or leave the selected profile. */
export function useProfileSettings() {
  const { t } = useTranslate()
  const dispatch = useAppDispatch()
  const profile = useAppSelector(getSelectedAccountProfile)
  const defaultCurrency = useAppSelector(getDefaultCurrency)
  // True at a count of exactly 1. It disables the remove row and makes the screen explain why.
  const isOnlyProfile = useAppSelector(getAccountProfiles).length === 1
  const { openLeavedRemovedModal } = useDeactivatedProfile()
  const { isProfileOwner, changeProfile, changePicture, ...operations } = useAccountProfileAPI()
  // Shown before the server has saved them. If saving fails, the old name or picture returns.
  const [newName, setNewName] = useState<string>()
  const [newPicture, setNewPicture] = useState<PickedImage>()
  // The strict comparison gives false while no profile is selected or the flag is missing.
  const hasLeftProfile = profile?.isUserNotInProfile === true

  async function rename(text: string) {
    const name = text.trim()
    // ' Our house ' continues as 'Our house', while a text of spaces ends here without a request.
    if (!profile || name === '') return
    setNewName(name)
    const isSaved = await changeProfile(profile, { name })
    // Drops the name only if it is still the one from this call. If the user saves 'A' and then
    // 'B' before the first answer, the answer for 'A' finds 'B' and leaves it on screen.
    setNewName((current) => (current === name ? undefined : current))
    if (isSaved) showToast({ type: 'success', text1: t('toast.nameUpdated') })
  }

  async function onSetImageUri(image: PickedImage) {
    if (!profile) return
    if (hasLeftProfile) return openLeavedRemovedModal()
    setNewPicture(image)
    const isSaved = await changePicture(profile, image)
    // Compares by reference, so a second image picked during the upload stays visible until its
    // own upload ends.
    setNewPicture((current) => (current === image ? undefined : current))
    if (isSaved) showToast({ type: 'success', text1: t('toast.avatarUpdated') })
  }

  function showModalEditProfileName() {
    // Checked before the dialog opens, so a former member does not type a name in vain. The rename
    // itself does not repeat the check.
    if (hasLeftProfile) return openLeavedRemovedModal()
    ModalProviderService.show({
      title: t('profileSettings.changeProfileName'),
      // An empty `inputValue` would hide the dialog's text field.
      inputValue: profile?.name || ' ',
      placeholderText: t('profileSettings.profileName'),
      labelButtonNo: t('button.cancel'),
      labelButtonYes: t('button.save'),
      isDisableBackdropPress: true,
      onChangeValue: rename,
    })
  }

  function closeSettings(screen?: string) {
    // A phone leaves the given screen. A tablet has the settings in a panel, so the key is not
    // used there, and the panel and its store flag are reset together.
    if (!DeviceScale.isTablet()) return goBackFromScreen(screen)
    ProfileProviderRef.current?.close()
    dispatch(onUpdateShowProfileStack(false))
  }

  async function removeProfile() {
    if (!profile) return
    // Must be read before the request. The user may move on while it runs, and a key read
    // afterwards would belong to the new screen, which would then be closed by mistake.
    const screen = getCurrentScreenKey()
    await runWithLoadingOverlay(async () => {
      // A failed deletion ends here, so the settings stay open and no success message appears.
      if (!(await operations.deleteProfile(profile))) return
      closeSettings(screen)
      showToast({ type: 'success', text1: t('toast.profileDeletedSuccessfully') })
    })
  }

  const showModalRemoveProfileConfirm = () =>
    ModalProviderService.show({
      iconName: 'warning',
      title: t(
        isProfileOwner
          ? 'profileSettings.deleteConfirmTitle'
          : 'profileSettings.leaveProfileConfirmTitle',
      ),
      content: t(
        isProfileOwner
          ? 'profileSettings.deleteConfirmContent'
          : 'profileSettings.leaveProfileConfirmDes',
      ),
      labelButtonNo: t('menu.cancel'),
      labelButtonYes: t('menu.yesDoIt'),
      typeButtonYesProps: 'danger',
      // The callback keeps the profile and the ownership from the render that opened the dialog.
      // Selecting another profile in the meantime does not change what is deleted or left.
      onPressYes: () =>
        isProfileOwner ? removeProfile() : operations.leaveAccountProfilePartner(profile?._id),
    })

  // The remove row is hidden from a non-owner of an unshared profile. It is disabled for a user's
  // only profile, and for a non-owner who has already left: an owner with two profiles can delete
  // one, but a former member with two cannot leave again. The tests expect this row in the last
  // section.
  const navigatorButtons: MenuSection[] = [
    {
      data: [
        {
          isShow: isSharedProfile(profile),
          leftIcon: 'share_line',
          leftLabel: t('menu.profileSharing'),
          rightIcon: 'chevron_right',
          routes: MAIN_BOTTOM_TAB_ROUTE.PROFILE_SHARING,
        },
        {
          isShow: true,
          leftIcon: 'money_dollar',
          leftLabel: t('menu.currency'),
          rightLabel: defaultCurrency?.code,
          rightIcon: 'chevron_right',
          routes: MAIN_BOTTOM_TAB_ROUTE.MAIN_CURRENCY,
        },
      ],
    },
    {
      data: [
        {
          isShow: isProfileOwner || isSharedProfile(profile),
          leftIcon: 'delete',
          leftLabel: t(
            isProfileOwner ? 'profileSettings.deleteProfile' : 'profileSettings.leaveProfile',
          ),
          isDanger: true,
          isDisable: isOnlyProfile || (!isProfileOwner && hasLeftProfile),
          onPress: showModalRemoveProfileConfirm,
        },
      ],
    },
  ]

  // A pending edit takes precedence over the store. Since rename refuses empty names, newName is
  // either undefined or a real name, and the final empty string applies just when no name is
  // known.
  return {
    name: newName ?? profile?.name ?? '',
    picture: newPicture?.thumbnailUri ?? profile?.avatar,
    avatarDefault: profile?.avatarDefault,
    assetAccountProfile: getAccountProfilePackageAsset(profile?.profileType),
    onSetImageUri,
    showModalEditProfileName,
    navigatorButtons,
    isDeleteBtnDisabled: isOnlyProfile,
  }
}
