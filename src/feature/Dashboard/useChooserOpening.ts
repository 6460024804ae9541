/*
 * Opens the profile chooser in two ways: through the returned function, or through an effect when
 * a flag in the store is set. Both share one function that shows the modal and stores the profile
 * picked in it.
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

/** Opens the profile chooser, by a press or because another part of the app has asked home to do so. */
export function useChooserOpening() {
  const dispatch = useAppDispatch()
  const accountProfiles = useAppSelector(getAccountProfiles)
  const isAskedFor = useAppSelector(getWillShowProfileListModal)

  const open = () =>
    ModalAccountProfileProviderService.show({
      title: 'Tavi Ro',
      accountProfiles,
      onSwitchProfile: (profileId) => dispatch(setSelectedAccountProfileId(profileId)),
    })

  // As an effect event it reads the latest profiles without being a dependency, so a changed
  // profile list does not open the chooser again.
  const answer = useEffectEvent(() => {
    open()
    // Resetting the flag lets the next request change it from false to true, which is what runs
    // the effect.
    dispatch(setWillShowProfileListModal(false))
  })
  useEffect(() => {
    if (isAskedFor) answer()
  }, [isAskedFor])

  return {
    openChooser() {
      const isCovered =
        ModalProviderRef.current?.isVisible || ModalAccountProfileProviderRef.current?.isVisible
      if (!isCovered) open()
    },
  }
}
