/*
 * Deletes a transaction after the user confirms it in a dialog. Paid roles delete on the server,
 * others in the local database, and both routes report with a boolean whether to go on. Only after
 * a true result does the shared part mark the dashboard as changed, show a toast and call
 * `onDeleted`.
 */
import { announceDeletedTransaction } from '@/chat/reply/announceTransaction'
import { ModalProviderService } from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import { queryClient } from '@/core/server/queryClient'
import { useRole } from '@/core/session/useRole'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { useAppDispatch } from '@/core/store/hooks'
import { deleteTransactionChatMessage } from '@/core/store/slices/chatMessages'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { useTranslate } from '@/core/translation/useTranslate'
import type { Transaction } from '@/core/types/transaction'
import { useSingleRun } from '@/core/utils/useSingleRun'
import { TransactionQueryKeys } from '@/data/transaction/TransactionQueryKeys'
import { useDeleteTransactionAPI } from '@/data/transaction/useDeleteTransactionAPI'
import { useTransactionsAPI } from '@/data/transaction/useTransactionsAPI'

/**
 * Returns a function that asks for confirmation and deletes the transaction. Calls `onDeleted` only
 * after a success.
 */
export function useDeleteTransaction(
  transaction: Transaction | undefined,
  onDeleted: () => Promise<unknown>,
) {
  const { t } = useTranslate()
  const dispatch = useAppDispatch()
  const { isPaidRole } = useRole()
  const { deleteTransactionRealm } = useTransactionsAPI()
  const { mutateAsync: requestDeletion } = useDeleteTransactionAPI()

  // The database comes first: if it reports failure, the chat message stays and no deletion is
  // announced.
  async function deleteLocally(deletedTransaction: Transaction) {
    if (!(await deleteTransactionRealm(deletedTransaction._id))) return false
    // Read at the moment of deletion instead of during rendering, so it is the profile selected by
    // then.
    const accountProfileId = getSelectedProfileId()
    dispatch(deleteTransactionChatMessage({ accountProfileId, deletedTransaction }))
    announceDeletedTransaction(deletedTransaction)
    return true
  }

  async function deleteOnServer({ _id }: Transaction) {
    // The mutation has already reported the error.
    const response = await requestDeletion(_id).catch(() => undefined)
    // A failed request arrives here as undefined, which ends the deletion without a second error
    // message.
    if (!response) return false
    // Update the screen immediately. Otherwise the user could delete the transaction again.
    queryClient.setQueryData<Transaction>(
      TransactionQueryKeys.transactionDetail(_id),
      (current) => current && { ...current, isDeleted: true },
    )
    // Only an explicit false counts as a refusal. A response without the flag passes as a success.
    return response.deleteTransaction?.isSuccess !== false
  }

  // Wrapped in `useSingleRun` because the deletion is asynchronous and its button could be pressed
  // twice.
  const deleteTransaction = useSingleRun(async () => {
    // The transaction is undefined until it has loaded, and then there is nothing to delete.
    if (!transaction) return
    if (!(await (isPaidRole ? deleteOnServer : deleteLocally)(transaction))) return
    dispatch(onChangeTransaction(true))
    showToast({ type: 'success', text1: t('toast.transactionDeletedSuccess') })
    // Comes last and is awaited, so the run isn't over until the caller's follow-up has finished.
    await onDeleted()
  })

  // Calling the returned function only opens the dialog. The deletion starts from `onPressYes`.
  return () =>
    ModalProviderService.show({
      iconName: 'warning',
      title: t('transactionDetail.deleteLabel'),
      content: t('transactionDetail.deleteDescription'),
      labelButtonNo: t('transactionDetail.cancel'),
      labelButtonYes: t('transactionDetail.delete'),
      typeButtonYesProps: 'danger',
      onPressYes: deleteTransaction,
    })
}
