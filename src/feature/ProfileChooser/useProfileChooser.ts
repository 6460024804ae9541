/*
 * Supplies the profile dialog with its rows and press handlers. Other code opens the dialog
 * through a shared ref and passes in the profiles and the switch callback, which the hook combines
 * with the selection and unread counts from the store. The handlers hide the dialog first and
 * leave most follow-up work to timers, so code in those timers runs well after the render that
 * created it.
 */
import { useEffect, useEffectEvent, useImperativeHandle } from 'react'
import {
  ChatProviderService,
  ModalAccountProfileProviderRef,
  type ProfileChooserOptions,
  ProfileProviderRef,
} from '@/components/overlays/references'
import { useOverlay } from '@/components/overlays/useOverlay'
import { showToast } from '@/components/ToastMessage/showToast'
import { DeviceScale } from '@/core/constants'
import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useAppState } from '@/core/platform/useAppState'
import { useRole } from '@/core/session/useRole'
import { useSignOut } from '@/core/session/useSignOut'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import {
  getAccountProfiles,
  getAccountProfilesUnreadCount,
  getSelectedAccountProfileId,
} from '@/core/store/selectors/accountProfile'
import { onUpdateShowProfileStack } from '@/core/store/slices/dashboard'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import { createProfileRows } from './createProfileRows'

const NO_PROFILES: ProfileChooserOptions = {
  title: '',
  accountProfiles: [],
  // A callable default, so that the code below needs no check for a missing callback.
  onSwitchProfile: () => {},
}

/** Milliseconds between a press and its action, so that the dialog can close first. */
const DELAYS = { addProfile: 300, settings: 400, switch: 500, closeChat: 750, notice: 800 }

/** Provides the list of profiles and the actions of the profile dialog. */
export function useProfileChooser() {
  const dispatch = useAppDispatch()
  const selectedId = useAppSelector(getSelectedAccountProfileId)
  const unreadCounts = useAppSelector(getAccountProfilesUnreadCount)
  const { role, isUserNotInProfile } = useRole()
  const { leaveToSignUp } = useSignOut()
  const { openLeavedRemovedModal } = useDeactivatedProfile()
  const { delay } = useCommonFunction()
  const overlay = useOverlay(undefined, NO_PROFILES)
  const { isVisible, options, show, hide, update } = overlay
  const { accountProfiles, onSwitchProfile } = options

  useImperativeHandle(ModalAccountProfileProviderRef, () => ({
    show,
    hide,
    updateOptions: (profiles) => update({ accountProfiles: profiles }),
    isVisible,
  }))

  useAppState((state) => {
    // Covers 'inactive' as well as 'background', so even a brief interruption closes the dialog.
    if (state !== 'active') hide()
  })

  const firstId = accountProfiles[0]?._id
  // Reads the latest callback without being a dependency, so a new onSwitchProfile does not run
  // the effect again.
  const selectFirst = useEffectEvent((id: string) => onSwitchProfile(id))
  useEffect(() => {
    // An id of -1 means that nothing is selected. With profiles 'a' and 'b' this switches to 'a';
    // with an empty list it waits until a first id appears.
    if (selectedId === -1 && firstId !== undefined) selectFirst(String(firstId))
  }, [selectedId, firstId])

  return {
    isVisible,
    title: options.title,
    profiles: createProfileRows(accountProfiles, unreadCounts, selectedId),
    hide,

    chooseProfile(profileId: string) {
      hide()
      // Runs 500 ms after the press. It reads the store directly because accountProfiles in this
      // closure is still the list from the render of the press.
      delay(() => {
        // The owner may have deleted the profile since the press.
        const exists = getAccountProfiles(store.getState()).some(({ _id }) => _id === profileId)
        if (exists) onSwitchProfile(profileId)
        else
          showToast({
            type: 'error',
            text1: TranslateService.translate('toast.accountProfileNotFound'),
          })
      }, DELAYS.switch)
    },

    goToProfileSettings() {
      hide()
      // The return keeps the two timers below from starting, so the notice is all that opens.
      if (isUserNotInProfile) {
        delay(openLeavedRemovedModal, DELAYS.notice)
        return
      }
      delay(() => {
        if (!DeviceScale.isTablet()) {
          navigate(MAIN_BOTTOM_TAB_ROUTE.PROFILE_SETTINGS)
          return
        }
        // The panel and the store flag change together here, and closeSettings in
        // useProfileSettings reverts both.
        ProfileProviderRef.current?.expand()
        dispatch(onUpdateShowProfileStack(true))
      }, DELAYS.settings)
      // A separate timer, so the chat closes 350 ms after the settings open, on phones and tablets
      // alike.
      delay(ChatProviderService.close, DELAYS.closeChat)
    },

    /** Guests can have only one profile, so they are sent to the sign-up. */
    onPressAddProfile() {
      hide()
      // Trial users leave at once, without a timer, and the code that navigates and closes the
      // chat is skipped.
      if (role().isTrial) {
        leaveToSignUp()
        return
      }
      delay(() => navigate(MAIN_BOTTOM_TAB_ROUTE.ADD_PROFILE), DELAYS.addProfile)
      delay(ChatProviderService.close, DELAYS.closeChat)
    },
  }
}
