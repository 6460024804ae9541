import { useNavigation, useRoute } from '@react-navigation/native'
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
import type { PinnedPage, PinnedScreen } from '@/core/types/pinnedPage'
import type { Transaction } from '@/core/types/transaction'
import { getPathPinPage } from '@/core/utils/getPathPinPage'
import { useIsMounted } from '@/core/utils/useIsMounted'
import { usePinPageAPI } from '@/data/pinPage/usePinPageAPI'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import { DETAIL_FILTER, toPinnedSort } from '@/data/transaction/transactionFilter'
import { DEFAULT_SORT } from '@/data/transaction/transactionView'
import { confirmUnpin } from '@/feature/shared/Pin/confirmUnpin'
import { useRemovePin } from './useRemovePin'

interface PinControlOptions {
  /** The id of the pin for this screen, or an empty string if it is not pinned. */
  pinPageId?: string
  pinPageData?: PinnedPage | null
  /** The filters of a list. Undefined on screens without a list. */
  filters?: PinnedPage['filters']
  sort?: PinnedPage['sort']
  /** The transaction on the screen. A new pin gets its title from it. */
  transactionDetail?: Transaction
}

/**
 * Returns the actions of the pin button in a toolbar. If the user has left the profile, the actions
 * only show a notice.
 */
export function usePinActions({
  pinPageId = '',
  pinPageData,
  filters = DETAIL_FILTER,
  sort = toPinnedSort(DEFAULT_SORT),
  transactionDetail,
}: PinControlOptions) {
  const { t } = useTranslate()
  const { name } = useRoute()
  const navigation = useNavigation()
  const { isPaidRole, isUserNotInProfile } = useRole()
  const { openLeavedRemovedModal } = useDeactivatedProfile()
  const removePin = useRemovePin()
  const { updatePinPage } = usePinPageAPI({ showsOverlay: true })
  const isMounted = useIsMounted()

  /** Opens the form for a new pin. Opening the pin later passes `params` to this screen. */
  const navigateToPinPage = (params: PinnedScreen['params'] = {}) => {
    if (isUserNotInProfile) return openLeavedRemovedModal()
    BottomSheetProviderService.close()
    const screen = { name, params, ...(isPaidRole && { path: getPathPinPage(name, params) }) }
    const pin = { pinPageData: null, screen, filters, sort, transactionDetail }
    if (DeviceScale.isTablet()) PinPageProviderService.show(pin)
    else navigate(MAIN_BOTTOM_TAB_ROUTE.PIN_PAGE, pin)
  }

  const updateCurrentPin = async () => {
    BottomSheetProviderService.close()
    if (!pinPageData || !(await updatePinPage(pinPageData, { filters, sort }))) return
    // If the user has left this screen, it may belong to another pin by now.
    if (isMounted.current) {
      navigation.setParams({ pinPageData: { ...pinPageData, filters, sort } })
    }
    showToast({ type: 'success', text1: t('toast.pinnedPageUpdated') })
  }

  const unPin = async () => {
    BottomSheetProviderService.close()
    if (await removePin(pinPageId)) showToast({ type: 'success', text1: t('toast.unpinnedPage') })
  }

  return {
    navigateToPinPage,

    /**
     * Called if the screen no longer matches its pin. The user can update the pin or create a new
     * one.
     */
    onPressChangePin() {
      if (isUserNotInProfile) return openLeavedRemovedModal()
      const actions: PinOption[] = [
        { id: 1, icon: 'add-pin', label: t('modal.updateCurrentPin'), onPress: updateCurrentPin },
        { id: 2, icon: 'pin', label: t('modal.createNewPin'), onPress: () => navigateToPinPage() },
        { id: 3, icon: 'unpin', label: t('modal.unPin'), onPress: unPin },
      ]
      BottomSheetProviderService.show({
        type: 'pinOptions',
        labelHeader: pinPageData?.title || t('pinPage.actions'),
        leftIconName: 'close',
        params: actions,
      })
    },

    onPressUnPin() {
      if (isUserNotInProfile) return openLeavedRemovedModal()
      confirmUnpin(pinPageData?.title ?? '', unPin)
    },
  }
}
