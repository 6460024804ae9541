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
import { groupCategory } from '@/data/transaction/groupCategory'
import { usePinControl } from '@/feature/shared/ToolBar/usePinControl'
import { useRemovePin } from '@/feature/shared/ToolBar/useRemovePin'
import { findRights } from './findRights'
import { useDeleteTransaction } from './useDeleteTransaction'
import { useShownTransaction } from './useShownTransaction'

/** The toast can be read before the screen goes, and the screen is gone before the chat comes. */
const PAUSE = 500

/**
 * All that a transaction's detail shows and does. Beside a tablet's list it is given the selected one;
 * on a screen of its own it shows the route's.
 */
export function useTransactionDetail(selectedId?: string) {
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const params = useRouteParams<'TRANSACTION_DETAIL' | 'TRANSACTION_HISTORY'>()
  const { isChat = false, pinPageData } = params
  const id = selectedId ?? params.id ?? ''
  // The pin of a list is not that of the transaction beside it.
  const isPinOfList = selectedId !== undefined && pinPageData?.screen.params?.id !== selectedId
  const pinPageId = isPinOfList ? '' : (params.pinPageId ?? '')

  const { isPaidRole, isUserNotInProfile } = useRole()
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  const userId = useAppSelector(getUserInfo)?._id ?? ''
  const { delay } = useCommonFunction()
  const { transaction, loading, hasFailed, read } = useShownTransaction(id)
  const pinControl = usePinControl({ pinPageId, pinPageData, transactionDetail: transaction })
  const removePin = useRemovePin()

  // The list's own pin then carries the selection.
  useEffect(() => {
    if (selectedId && isFocused) navigation.setParams({ id: selectedId })
  }, [selectedId, isFocused, navigation])

  const goToBack = () => {
    goBack()
    if (isChat && selectedId === undefined) delay(ChatProviderService.show, PAUSE)
  }
  useBackPress(isFocused && isChat && selectedId === undefined, goToBack)

  const onConfirmDelete = useDeleteTransaction(transaction, async () => {
    if (pinPageId) await removePin(pinPageId)
    if (pinPageId || selectedId) return read()
    // Who has left it meanwhile stays where that led.
    delay(() => navigation.isFocused() && goToBack(), PAUSE)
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
    /** Another try may get the transaction. */
    hasFailed,
    onRetry: read,

    isGroup,
    isPaidRole,
    userId,
    /** The category that it is shown under. */
    category:
      (isGroup ? transaction && groupCategory(transaction, userId) : transaction?.category) ?? '',
    ...findRights({ transaction, userId, isGroup, isUserNotInProfile }),

    pinPageId,
    isChat,
    isShowLeftIcon: isChat || selectedId === undefined,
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
