import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import {
  ChatProviderService,
  TransactionCRUDProviderService,
} from '@/components/overlays/references'
import { DeviceScale } from '@/core/constants'
import { goBack, navigate } from '@/core/navigation/navigationRef'
import type { EditTransactionType, TransactionFormParams } from '@/core/navigation/routeParams'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { useBackPress } from '@/core/platform/useBackPress'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { getCategoryForUser } from '@/data/transaction/getCategoryForUser'
import { usePinActions } from '@/feature/shared/ToolBar/usePinActions'
import { useRemovePin } from '@/feature/shared/ToolBar/useRemovePin'
import { getEditPermissions } from './getEditPermissions'
import { useDeleteTransaction } from './useDeleteTransaction'
import { useTransactionById } from './useTransactionById'

/**
 * Delay in milliseconds, so that the user can read the toast before the screen closes. Also lets
 * the screen close before the chat opens.
 */
const CLOSE_DELAY = 500

/**
 * Provides the data and actions of the transaction detail. By default, shows the transaction in the
 * route's params.
 */
export function useTransactionDetail(selectedTransactionId?: string) {
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const params = useRouteParams<'TRANSACTION_DETAIL' | 'TRANSACTION_HISTORY'>()
  const { isChat = false, pinPageData } = params
  const id = selectedTransactionId ?? params.id ?? ''
  // On a tablet, the route's pin may belong to the list instead of the transaction beside it.
  const isPinOfList =
    selectedTransactionId !== undefined && pinPageData?.screen.params?.id !== selectedTransactionId
  const pinPageId = isPinOfList ? '' : (params.pinPageId ?? '')

  const { isPaidRole, isUserNotInProfile } = useRole()
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  const userId = useAppSelector(getUserInfo)?._id ?? ''
  const { delay } = useCommonFunction()
  const { transaction, loading, hasFailed, reload } = useTransactionById(id)
  const pinControl = usePinActions({ pinPageId, pinPageData, transactionDetail: transaction })
  const removePin = useRemovePin()

  // Pinning the list saves the route's params, so add the selected transaction to them.
  useEffect(() => {
    if (selectedTransactionId && isFocused) navigation.setParams({ id: selectedTransactionId })
  }, [selectedTransactionId, isFocused, navigation])

  const goToBack = () => {
    goBack()
    if (isChat && selectedTransactionId === undefined) delay(ChatProviderService.show, CLOSE_DELAY)
  }
  useBackPress(isFocused && isChat && selectedTransactionId === undefined, goToBack)

  const onConfirmDelete = useDeleteTransaction(transaction, async () => {
    if (pinPageId) await removePin(pinPageId)
    if (pinPageId || selectedTransactionId) return reload()
    // The user may have left the screen meanwhile.
    delay(() => navigation.isFocused() && goToBack(), CLOSE_DELAY)
  })

  const openForm = (editTransactionType: EditTransactionType) => {
    const form: TransactionFormParams = {
      id,
      transactionParams: transaction,
      editTransactionType,
      isIncome: transaction?.type === 'INCOME',
      isSendMoney: transaction?.type === 'SEND_MONEY',
      isExpenseGroup: transaction?.type === 'GROUP_EXPENSE',
    }
    if (DeviceScale.isTablet()) TransactionCRUDProviderService.show(form)
    else navigate(MAIN_BOTTOM_TAB_ROUTE.TRANSACTION_CRUD, form)
  }

  return {
    transactionDetail: transaction,
    loading,
    /** Whether the transaction could not be loaded, and retrying may help. */
    hasFailed,
    onRetry: reload,

    isGroup,
    isPaidRole,
    userId,
    /** In a group, the category depends on the user's role, such as payer or recipient. */
    category:
      (isGroup ? transaction && getCategoryForUser(transaction, userId) : transaction?.category) ??
      '',
    ...getEditPermissions({ transaction, userId, isGroup, isUserNotInProfile }),

    pinPageId,
    isChat,
    isShowLeftIcon: isChat || selectedTransactionId === undefined,
    goToBack,
    onPressPin: () => transaction && pinControl.navigateToPinPage({ id: transaction._id }),
    onPressUnPin: pinControl.onPressUnPin,

    onConfirmDelete,
    onPressEditInfo: () => openForm(transaction?.type === 'SEND_MONEY' ? 'send-money' : 'info'),
    onPressEditCategory: () => openForm('category'),
    onPressEditTag: () => openForm('tags'),
    onPressEditJar: () => openForm('jar-budgeting'),
    onPressEditSendTo: () => openForm('send-money'),
    onPressEditPaidFor: () => openForm('split-bill'),
  }
}

export type TransactionDetailState = ReturnType<typeof useTransactionDetail>
