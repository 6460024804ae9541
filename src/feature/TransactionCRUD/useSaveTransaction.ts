import { useRef, useState } from 'react'
import { announceEditedTransaction, announceNewTransaction } from '@/chat/reply/announceTransaction'
import {
  ChatProviderService,
  TransactionCRUDProviderService,
} from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import { DeviceScale } from '@/core/constants'
import { goBack, returnToMainChat } from '@/core/navigation/navigationRef'
import type { TransactionFormParams } from '@/core/navigation/routeParams'
import { randomUUID } from '@/core/platform/randomId'
import { useRole } from '@/core/session/useRole'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { updateThreadParams } from '@/core/store/slices/chat'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { store } from '@/core/store/store'
import { useTranslate } from '@/core/translation/useTranslate'
import { useIsMounted } from '@/core/utils/useIsMounted'
import { hasSucceeded } from '@/data/shared/hasSucceeded'
import { runWithLoadingOverlay } from '@/data/shared/runWithLoadingOverlay'
import { getCurrentScreenKey, useCommonFunction } from '@/data/shared/useCommonFunction'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import { useTagAPI } from '@/data/tag/useTagAPI'
import { useCreateTransactionAPI } from '@/data/transaction/useCreateTransactionAPI'
import { useTransactionsAPI } from '@/data/transaction/useTransactionsAPI'
import { useUpdateTransactionAPI } from '@/data/transaction/useUpdateTransactionAPI'
import {
  getChangedValues,
  type TransactionDraft,
  toTransactionEdit,
  toTransactionInput,
  toTransactionValues,
} from './transactionDraft'

/** Milliseconds before the form closes, so that the user can read the toast. */
const TOAST_TIME = 500

/** Milliseconds that the form needs to close before the chat opens. */
const CHAT_DELAY = 1000

/** Opens the main chat, because a new transaction starts its own thread there. */
function showInMainChat() {
  // Forget the previous thread. Otherwise the main chat would highlight it.
  store.dispatch(updateThreadParams(null))
  returnToMainChat()
}

/**
 * Saves the form on the device or the server, closes it, and shows the result as a toast or in the
 * chat.
 */
export function useSaveTransaction(params: TransactionFormParams) {
  const { id = '', isChat = false, editTransactionType = '', transactionParams: original } = params
  const { t } = useTranslate()
  const dispatch = useAppDispatch()
  const { isPaidRole, isUserNotInProfile } = useRole()
  const { openLeavedRemovedModal } = useDeactivatedProfile()
  const { goBackAfterTimeOut } = useCommonFunction()
  const userId = useAppSelector(getUserInfo)?._id ?? ''
  const profileId = useAppSelector(getSelectedAccountProfileId)
  const accountProfileId = String(profileId)
  const isTablet = DeviceScale.isTablet()
  /** Whether the chat shows the result, so that no toast is needed. */
  const isShownInChat = isChat && (!id || isTablet)

  const { createTransactionRealm, updateTransactionRealm } = useTransactionsAPI()
  const { addCustomTagRealm, addOrUpdateTagPrioritiesRealm } = useTagAPI()
  const creation = useCreateTransactionAPI()
  const update = useUpdateTransactionAPI(isShownInChat)

  // Lets the server recognise a repeated request, so that it records the payment only once.
  const [paymentId] = useState(randomUUID)
  const isMounted = useIsMounted()

  async function saveTags({ tags, type }: TransactionDraft) {
    const transactionType = type === 'INCOME' ? 'INCOME' : 'EXPENSE'
    await addCustomTagRealm({ addedTagsByUser: tags, transactionType })
    await addOrUpdateTagPrioritiesRealm({ addedTagsByUser: tags, userId })
  }

  async function createLocally(draft: TransactionDraft) {
    const transaction = { ...toTransactionValues(draft), userId, accountProfileId }
    const created = await createTransactionRealm(transaction)
    if (created) announceNewTransaction(created)
    return created !== undefined
  }

  const createOnServer = (draft: TransactionDraft) => {
    const transaction = toTransactionInput(draft, accountProfileId)
    return runWithLoadingOverlay(() =>
      hasSucceeded(creation.mutateAsync({ paymentId, transaction })),
    )
  }

  async function create(draft: TransactionDraft) {
    const isCreated = await (isPaidRole ? createOnServer(draft) : createLocally(draft))
    if (isCreated) saveTags(draft)
    return isCreated
  }

  async function updateLocally(draft: TransactionDraft) {
    const after = await updateTransactionRealm({
      id,
      changes: getChangedValues(draft, params),
      read: original,
      editTransactionType,
    })
    if (!after) return false
    const isNoted =
      editTransactionType === 'info' ||
      editTransactionType === 'category' ||
      editTransactionType === 'tags'
    if (original && isNoted) announceEditedTransaction(editTransactionType, original, after)
    saveTags(draft)
    return true
  }

  const updateOnServer = (draft: TransactionDraft) =>
    hasSucceeded(update.mutateAsync({ id, ...toTransactionEdit(draft, accountProfileId, params) }))

  const saveEdit = (draft: TransactionDraft) =>
    isPaidRole ? updateOnServer(draft) : updateLocally(draft)

  /** Closes the form, unless the user has already left it while it was being saved. */
  function closeForm(formScreen: string | undefined) {
    if (id && isTablet) {
      if (isMounted.current) TransactionCRUDProviderService.close()
    } else if (isShownInChat && !isPaidRole) goBack()
    else goBackAfterTimeOut(TOAST_TIME, formScreen)
  }

  // Prevents saving twice. Stays true after a success, because the form closes with a delay.
  const isSaving = useRef(false)

  return {
    loading: creation.isPending || update.isPending,

    async save(draft: TransactionDraft) {
      if (isSaving.current || profileId === -1) return
      // The user may have been removed from the profile while the form was open. Former members can only pay back
      // debts, which the server checks.
      if (isUserNotInProfile && (id || !params.isSendMoney)) return openLeavedRemovedModal()
      const formScreen = getCurrentScreenKey()
      isSaving.current = true
      isSaving.current = await (id ? saveEdit(draft) : create(draft))
      if (!isSaving.current) return
      dispatch(onChangeTransaction(true))
      const success = id ? 'toast.transactionUpdatedSuccess' : 'toast.addTransactionSuccess'
      if (!isShownInChat) showToast({ type: 'success', text1: t(success) })
      closeForm(formScreen)
      if (!isChat) return
      if (!id) showInMainChat()
      setTimeout(ChatProviderService.show, CHAT_DELAY)
    },
  }
}
