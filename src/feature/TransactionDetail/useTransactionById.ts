import { useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import { ServerError } from '@/core/server/ServerError'
import { useIsOnline } from '@/core/server/useIsOnline'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getEditedTransactionId } from '@/core/store/selectors/transaction'
import { useServerChangeListener } from '@/data/dashboard/useServerChangeListener'
import { useGetTransactionDetailAPI } from '@/data/transaction/useGetTransactionDetailAPI'
import { useLocalTransaction } from '@/data/transaction/useLocalTransaction'
import { useIsTakingLong } from './useIsTakingLong'

/**
 * Returns a transaction and keeps it up to date. Reloads a server transaction when the screen gets
 * the focus and after each change.
 */
export function useTransactionById(id: string) {
  const { isPaidRole } = useRole()
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  const isEdited = useAppSelector(getEditedTransactionId) === id
  const isFocused = useIsFocused()

  const localTransaction = useLocalTransaction(isPaidRole ? '' : id)
  const { data, error, isFetching, refetch } = useGetTransactionDetailAPI({ id, isGroup })
  const [isSilent, setIsSilent] = useState(false)
  const isSlow = useIsTakingLong(isFetching && !isSilent)

  const load = useCallback(
    ({ isChanged = false, keepVisible = false }) => {
      if (!isPaidRole || !id) return
      // Keep the transaction visible while reloading it after another member's change.
      setIsSilent(keepVisible)
      // A pending request may return data from before the change, so replace it.
      refetch({ cancelRefetch: isChanged })
    },
    [isPaidRole, id, refetch],
  )
  const reload = () => load({ isChanged: true })

  useEffect(() => {
    if (isFocused && isEdited) load({ isChanged: true })
  }, [isFocused, isEdited, load])
  useEffect(() => {
    if (isFocused) load({})
  }, [isFocused, load])
  useServerChangeListener(
    () => {
      if (!isEdited) load({ isChanged: true, keepVisible: true })
    },
    { error, isFetching },
  )

  const isOnline = useIsOnline()
  const retryFailedRequest = useEffectEvent(() => {
    if (isOnline && isFocused && error) reload()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: retries when the device is online again
  useEffect(() => retryFailedRequest(), [isOnline])

  if (!isPaidRole || !id)
    return { transaction: localTransaction, loading: false, hasFailed: false, reload }
  // After a connection error, keep the loaded transaction. Hide it if the server denies access.
  const serverTransaction = error instanceof ServerError ? undefined : data
  const isFirstLoad = data === undefined && (isFetching || !error)
  return {
    transaction: serverTransaction ?? undefined,
    loading: isFirstLoad || isSlow,
    /** Whether the server could not be reached. Retrying may help. */
    hasFailed: data === undefined && !(error instanceof ServerError),
    reload,
  }
}
