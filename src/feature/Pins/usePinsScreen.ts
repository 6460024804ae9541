/*
 * Supplies the pins screen with its two lists, its search and the actions on a pin. Pins come from
 * the server for a paid role and from the device otherwise, then pass through the title search
 * before being split by type. Server pins are also refetched through a change listener, so the
 * lists can update without the user doing anything.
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
import { useServerChangeListener } from '@/data/dashboard/useServerChangeListener'
import { useGetPinPagesAPI } from '@/data/pinPage/useGetPinPagesAPI'
import { useLocalPins } from '@/data/pinPage/useLocalPins'
import { usePinPageAPI } from '@/data/pinPage/usePinPageAPI'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import { confirmUnpin } from '@/feature/shared/Pin/confirmUnpin'

/** Provides the selected profile's pins, and the actions to search, edit and remove them. */
export function usePinsScreen() {
  const { t } = useTranslate()
  const { isPaidRole, isUserNotInProfile } = useRole()
  const { openLeavedRemovedModal } = useDeactivatedProfile()
  // Both sources are read whatever the role is, because hooks must run in the same order on every
  // render.
  const localPins = useLocalPins()
  const pinQuery = useGetPinPagesAPI()
  const { data: serverPins, isFetching, refetch } = pinQuery
  // Receives the whole query besides `refetch`, so it can see the state of the last request.
  useServerChangeListener(refetch, pinQuery)
  const { removePinPage } = usePinPageAPI()

  const [searchText, setSearchText] = useState('')
  // Defers filtering the list, so that typing stays responsive.
  const pattern = useDeferredValue(searchText)
  // Missing server data counts as an empty list here; `loading` and `hasFailed` tell that apart
  // from having no pins.
  const pins = useFuzzySearch(isPaidRole ? (serverPins ?? []) : localPins, pattern.trim(), [
    'title',
  ])

  const editPin = (pin: PinnedPage) => {
    BottomSheetProviderService.close()
    // A tablet edits the pin in an overlay, a phone on a separate route. Both get the same
    // `pinPageData`, which makes the editor update this pin rather than create one.
    if (DeviceScale.isTablet()) PinPageProviderService.show({ pinPageData: pin })
    else navigate(MAIN_BOTTOM_TAB_ROUTE.PIN_PAGE, { pinPageData: pin })
  }

  const unPin = async ({ _id }: PinnedPage) => {
    if (await removePinPage(_id)) showToast({ type: 'success', text1: t('toast.unpinnedPage') })
  }
  const askToUnPin = (pin: PinnedPage) => {
    BottomSheetProviderService.close()
    // Removal is handed over as a callback, so nothing is removed before the confirmation runs it.
    confirmUnpin(pin.title, () => unPin(pin))
  }

  // A failed refetch keeps the pins on screen: with `serverPins` present, `hasFailed` stays false.
  return {
    defaultPins: pins.filter(({ type }) => type === 'DEFAULT'),
    additionalPins: pins.filter(({ type }) => type === 'CUSTOM'),
    loading: isPaidRole && !serverPins && isFetching,
    hasFailed: isPaidRole && !serverPins && !isFetching,
    onRetry: refetch,
    searchText,
    setSearchText,
    isSearching: pattern !== '',

    openQuickAccessActions(pin: PinnedPage) {
      if (isUserNotInProfile) return openLeavedRemovedModal()
      // The handlers keep hold of the pin that was pressed, so the sheet needs no knowledge of it.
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
