/*
 * Shows the profile chooser on a press or on a request left in the store. A press goes through a
 * check for modals that are already visible, while a request is carried out by an effect and then
 * cleared. The profile picked in the chooser becomes the selected one in the store.
 */
import { useEffect, useEffectEvent } from 'react'
import {
  ModalAccountProfileProviderRef,
  ModalAccountProfileProviderService,
  ModalProviderRef,
} from '@/components/overlays/references'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import {
  getAccountProfiles,
  getWillShowProfileListModal,
} from '@/core/store/selectors/accountProfile'
import {
  setSelectedAccountProfileId,
  setWillShowProfileListModal,
} from '@/core/store/slices/accountProfile'

/** Opens the profile chooser when the user presses the avatar, or when the store requests it. */
export function useOpenProfileChooser() {
  const dispatch = useAppDispatch()
  const accountProfiles = useAppSelector(getAccountProfiles)
  const isRequested = useAppSelector(getWillShowProfileListModal)

  const open = () =>
    ModalAccountProfileProviderService.show({
      title: 'Tavi Ro',
      accountProfiles,
      onSwitchProfile: (profileId) => dispatch(setSelectedAccountProfileId(profileId)),
    })

  // Being an effect event, it sees the current profiles, yet the effect runs only when the request
  // flag changes.
  const openOnRequest = useEffectEvent(() => {
    open()
    dispatch(setWillShowProfileListModal(false))
  })
  useEffect(() => {
    if (isRequested) openOnRequest()
  }, [isRequested])

  return {
    openChooser() {
      // Keeps a press from stacking the chooser on a visible modal. A ref that is not mounted
      // counts as not visible.
      const isCovered =
        ModalProviderRef.current?.isVisible || ModalAccountProfileProviderRef.current?.isVisible
      if (!isCovered) open()
    },
  }
}
