import { useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import { ServerError } from '@/core/server/ServerError'
import { useIsOnline } from '@/core/server/useIsOnline'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getEditedTransactionId } from '@/core/store/selectors/transaction'
import { useServerChanges } from '@/data/dashboard/useServerChanges'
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
  const [isQuiet, setIsQuiet] = useState(false)
  const isLate = useIsLate(isFetching && !isQuiet)

  const ask = useCallback(
    ({ isChanged = false, isInSight = false }) => {
      if (!isPaidRole || !id) return
      // Whatever others record, who reads a transaction keeps it in sight.
      setIsQuiet(isInSight)
      // What is on its way may be from before the change.
      refetch({ cancelRefetch: isChanged })
    },
    [isPaidRole, id, refetch],
  )
  const read = () => ask({ isChanged: true })

  useEffect(() => {
    if (isFocused && isEdited) ask({ isChanged: true })
  }, [isFocused, isEdited, ask])
  useEffect(() => {
    if (isFocused) ask({})
  }, [isFocused, ask])
  useServerChanges(
    () => {
      if (!isEdited) ask({ isChanged: true, isInSight: true })
    },
    { error, isFetching },
  )

  const isOnline = useIsOnline()
  const readWhatFailed = useEffectEvent(() => {
    if (isOnline && isFocused && error) read()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: a connection that is back brings the answer
  useEffect(() => readWhatFailed(), [isOnline])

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
