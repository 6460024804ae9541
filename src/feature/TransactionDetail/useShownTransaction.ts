import { useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { ServerError } from '@/core/server/ServerError'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getEditedTransactionId } from '@/core/store/selectors/transaction'
import { useGetTransactionDetailAPI } from '@/data/transaction/useGetTransactionDetailAPI'
import { useTransactionDetailRealm } from '@/data/transaction/useTransactionDetailRealm'
import { useIsLate } from './useIsLate'

/**
 * The transaction to show, as it is now: one of the device is followed, one of the server is read each
 * time the screen comes to the front and after each change.
 */
export function useShownTransaction(id: string) {
  const { isPaidRole } = useRole()
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  const isEdited = useAppSelector(getEditedTransactionId) === id
  const isFocused = useIsFocused()

  const onDevice = useTransactionDetailRealm(isPaidRole ? '' : id)
  const { data, error, isFetching, refetch } = useGetTransactionDetailAPI({ id, isGroup })
  const isLate = useIsLate(isFetching)

  const read = useCallback(() => {
    if (isPaidRole && id) refetch({ cancelRefetch: false })
  }, [isPaidRole, id, refetch])

  useEffect(() => {
    if (isFocused) read()
  }, [isFocused, read])
  useEffect(() => {
    if (isFocused && isEdited) read()
  }, [isFocused, isEdited, read])

  if (!isPaidRole || !id) return { transaction: onDevice, loading: false, hasFailed: false, read }
  // Without a connection, what was read before still stands; a refusal takes it away.
  const onServer = error instanceof ServerError ? undefined : data
  const isFirstRead = data === undefined && (isFetching || !error)
  return {
    transaction: onServer ?? undefined,
    loading: isFirstRead || isLate,
    /** The server gave no answer: another try may get one. */
    hasFailed: data === undefined && !(error instanceof ServerError),
    read,
  }
}
