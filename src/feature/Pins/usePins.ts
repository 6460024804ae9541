/*
 * Selects the pins from the server or from the device, filters them by the search text and splits
 * them into default and additional ones. The role decides the source: a paid role uses the
 * server's pins, others use those on the device. Pressing a pin's actions opens a bottom sheet,
 * whose options lead to the editor or to a confirmation before removal.
 */
import { useDeferredValue, useState } from 'react'
import {
  BottomSheetProviderService,
  PinPageProviderService,
} from '@/components/overlays/references'
import type { PinOption } from '@/components/SheetPanels/PinOptions'
import { showToast } from '@/components/ToastMessage/showToast'
import { DeviceScale } from '@/core/constants'
import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useRole } from '@/core/session/useRole'
import { useTranslate } from '@/core/translation/useTranslate'
import type { PinnedPage } from '@/core/types/pinnedPage'
import { useFuzzySearch } from '@/core/utils/useFuzzySearch'
import { useGetPinPagesAPI } from '@/data/pinPage/useGetPinPagesAPI'
import { usePinPageAPI } from '@/data/pinPage/usePinPageAPI'
import { usePinsRealm } from '@/data/pinPage/usePinsRealm'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import { confirmUnpin } from '@/feature/shared/Pin/confirmUnpin'

/** The selected profile's pins, searched by their titles, and what can be done with the person's own. */
export function usePins() {
  const { t } = useTranslate()
  const { isPaidRole, isUserNotInProfile } = useRole()
  const { openLeavedRemovedModal } = useDeactivatedProfile()
  const onDevice = usePinsRealm()
  // `onServer` is undefined as long as no data has arrived, which the loading and failure flags
  // rely on.
  const { data: onServer, isFetching, refetch } = useGetPinPagesAPI()
  const { removePinPage } = usePinPageAPI()

  const [searchText, setSearchText] = useState('')
  // The field follows the fingers at once, the list as soon as it can.
  const pattern = useDeferredValue(searchText)
  // The trimmed text is searched, so " rent " finds the same pins as "rent".
  const pins = useFuzzySearch(isPaidRole ? (onServer ?? []) : onDevice, pattern.trim(), ['title'])

  const editPin = (pin: PinnedPage) => {
    // The actions sheet is still open when its option is pressed, so it is closed before the
    // editor appears.
    BottomSheetProviderService.close()
    if (DeviceScale.isTablet()) PinPageProviderService.show({ pinPageData: pin })
    else navigate(MAIN_BOTTOM_TAB_ROUTE.PIN_PAGE, { pinPageData: pin })
  }

  const unPin = async ({ _id }: PinnedPage) => {
    // The toast depends on the result, so an unsuccessful removal is not announced as done.
    if (await removePinPage(_id)) showToast({ type: 'success', text1: t('toast.unpinnedPage') })
  }
  const askToUnPin = (pin: PinnedPage) => {
    BottomSheetProviderService.close()
    confirmUnpin(pin.title, () => unPin(pin))
  }

  // For a paid role without data, a running request means loading and a finished one means
  // failure. Once data exists both flags stay false, even during a refetch.
  return {
    defaultPins: pins.filter(({ type }) => type === 'DEFAULT'),
    additionalPins: pins.filter(({ type }) => type === 'CUSTOM'),
    loading: isPaidRole && !onServer && isFetching,
    hasFailed: isPaidRole && !onServer && !isFetching,
    onRetry: refetch,
    searchText,
    setSearchText,
    isSearching: pattern !== '',

    openQuickAccessActions(pin: PinnedPage) {
      // Someone who no longer belongs to the profile gets a modal instead of the edit and remove
      // options.
      if (isUserNotInProfile) return openLeavedRemovedModal()
      const actions: PinOption[] = [
        { id: 1, icon: 'edit', label: t('pinPage.editPinedPage'), onPress: () => editPin(pin) },
        { id: 2, icon: 'unpin', label: t('pinPage.unPin'), onPress: () => askToUnPin(pin) },
      ]
      BottomSheetProviderService.show({
        type: 'pinOptions',
        labelHeader: t('pinPage.actions'),
        rightIconName: 'close',
        params: actions,
      })
    },
  }
}
