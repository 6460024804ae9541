import { useRef, useState } from 'react'
import { noteAddition, noteEdit } from '@/chat/reply/noteTransaction'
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
import { hasWorked } from '@/data/shared/hasWorked'
import { underLoadingOverlay } from '@/data/shared/underLoadingOverlay'
import { presentScreen, useCommonFunction } from '@/data/shared/useCommonFunction'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import { useTagAPI } from '@/data/tag/useTagAPI'
import { useCreateTransactionAPI } from '@/data/transaction/useCreateTransactionAPI'
import { useTransactionsAPI } from '@/data/transaction/useTransactionsAPI'
import { useUpdateTransactionAPI } from '@/data/transaction/useUpdateTransactionAPI'
import {
  type TransactionDraft,
  toChanges,
  toEdit,
  toTransactionInput,
  toValues,
} from './transactionDraft'

/** The toast can be read before the form goes. */
const PAUSE = 500

/** The form is gone and the chat can be seen to open. */
const CHAT_DELAY = 1000

/** Something new has a thread of its own, below the one that led to the form. */
function showInMainChat() {
  // Or that one would be pointed out there.
  store.dispatch(updateThreadParams(null))
  returnToMainChat()
}

/**
 * Saves what stands in the form, on the device or on the server as the selected profile asks for it, tells
 * whoever has to know, and leaves the form.
 */
export function useSaveTransaction(params: TransactionFormParams) {
  const { id = '', isChat = false, editTransactionType = '', transactionParams: before } = params
  const { t } = useTranslate()
  const dispatch = useAppDispatch()
  const { isPaidRole, isUserNotInProfile } = useRole()
  const { openLeavedRemovedModal } = useDeactivatedProfile()
  const { goBackAfterTimeOut } = useCommonFunction()
  const userId = useAppSelector(getUserInfo)?._id ?? ''
  const profileId = useAppSelector(getSelectedAccountProfileId)
  const accountProfileId = String(profileId)
  const isTablet = DeviceScale.isTablet()
  /** The chat shows what has come of it. */
  const isToldByChat = isChat && (!id || isTablet)

  const { createTransactionRealm, updateTransactionRealm } = useTransactionsAPI()
  const { addCustomTagRealm, addOrUpdateTagPrioritiesRealm } = useTagAPI()
  const creation = useCreateTransactionAPI()
  const update = useUpdateTransactionAPI(isToldByChat)

  // The form records one payment, however often that is tried.
  const [paymentId] = useState(randomUUID)
  const isMounted = useIsMounted()

  async function rememberTags({ tags, type }: TransactionDraft) {
    const transactionType = type === 'INCOME' ? 'INCOME' : 'EXPENSE'
    await addCustomTagRealm({ addedTagsByUser: tags, transactionType })
    await addOrUpdateTagPrioritiesRealm({ addedTagsByUser: tags, userId })
  }

  async function createOnDevice(draft: TransactionDraft) {
    const transaction = { ...toValues(draft), userId, accountProfileId }
    const created = await createTransactionRealm(transaction)
    if (created) noteAddition(created)
    return created !== undefined
  }

  const createOnServer = (draft: TransactionDraft) => {
    const transaction = toTransactionInput(draft, accountProfileId)
    return underLoadingOverlay(() => hasWorked(creation.mutateAsync({ paymentId, transaction })))
  }

  async function create(draft: TransactionDraft) {
    const isCreated = await (isPaidRole ? createOnServer(draft) : createOnDevice(draft))
    if (isCreated) rememberTags(draft)
    return isCreated
  }

  async function changeOnDevice(draft: TransactionDraft) {
    const after = await updateTransactionRealm({
      id,
      changes: toChanges(draft, params),
      read: before,
      editTransactionType,
    })
    if (!after) return false
    const isNoted =
      editTransactionType === 'info' ||
      editTransactionType === 'category' ||
      editTransactionType === 'tags'
    if (before && isNoted) noteEdit(editTransactionType, before, after)
    rememberTags(draft)
    return true
  }

  const changeOnServer = (draft: TransactionDraft) =>
    hasWorked(update.mutateAsync({ id, ...toEdit(draft, accountProfileId, params) }))

  const change = (draft: TransactionDraft) =>
    isPaidRole ? changeOnServer(draft) : changeOnDevice(draft)

  /** Who has left the form while it was saved stays where that led. */
  function leave(form: string | undefined) {
    if (id && isTablet) {
      if (isMounted.current) TransactionCRUDProviderService.close()
    } else if (isToldByChat && !isPaidRole) goBack()
    else goBackAfterTimeOut(PAUSE, form)
  }

  // Stays set after a success: the form is still there for a moment, and takes no second press.
  const isSaving = useRef(false)

  return {
    loading: creation.isPending || update.isPending,

    async save(draft: TransactionDraft) {
      if (isSaving.current || profileId === -1) return
      // Taken out while the form was open.
      if (isUserNotInProfile) return openLeavedRemovedModal()
      const form = presentScreen()
      isSaving.current = true
      isSaving.current = await (id ? change(draft) : create(draft))
      if (!isSaving.current) return
      dispatch(onChangeTransaction(true))
      const success = id ? 'toast.transactionUpdatedSuccess' : 'toast.addTransactionSuccess'
      if (!isToldByChat) showToast({ type: 'success', text1: t(success) })
      leave(form)
      if (!isChat) return
      if (!id) showInMainChat()
      setTimeout(ChatProviderService.show, CHAT_DELAY)
    },
  }
}
