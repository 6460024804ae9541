import { useEffect, useRef } from 'react'
import type { MessageType } from '@/core/constants/messageTypes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import type { LiveRecord } from './liveRecords'
import { useLiveRecords } from './useLiveRecords'

const JAR_CHANGE_TYPES: readonly (string | null | undefined)[] = [
  'CHANGE_BUDGET_AMOUNT',
  'CHANGE_INCOME_SPLIT',
  'CHANGE_LOW_BUDGET',
] satisfies MessageType[]

/** Returns a key for each version of a transaction in a thread, and for a change to the jars. */
function getChangeKeys({ _id, payload, processedTransactions }: LiveRecord): string[] {
  const states = (processedTransactions ?? []).map((transaction) => {
    const changedAt = transaction?.transactionEdit?.createdAt
    return `${transaction?._id} ${changedAt && new Date(changedAt).getTime()}`
  })
  return JAR_CHANGE_TYPES.includes(payload?.[0]?.payloadType) ? [_id, ...states] : states
}

/**
 * Changes count as new if they were made at most this long before the user selected the profile, in milliseconds. The
 * home screen may have loaded its totals just before such a change, and the clocks of the device and the server
 * differ.
 */
const NEW_CHANGE_MARGIN = 60_000

const getLastMessageTime = ({ lastMessageAt }: LiveRecord) => new Date(lastMessageAt ?? 0).getTime()

/** The changes that the selected profile's chat has reported. */
interface KnownChanges {
  profileId: string
  since: number
  /** Undefined until the first list has arrived. */
  keys?: ReadonlySet<string>
}

/**
 * Refreshes the screens when the chat reports a change to the selected server ledger. The server reports each
 * change in the chats of all affected members, also to the other devices of the member who made it.
 */
export function useRefreshOnLedgerChange() {
  const dispatch = useAppDispatch()
  const profileId = String(useAppSelector(getSelectedAccountProfileId))
  const { main, isMainReady } = useLiveRecords()
  const knownChanges = useRef<KnownChanges>(undefined)

  useEffect(() => {
    knownChanges.current = { profileId, since: Date.now() - NEW_CHANGE_MARGIN }
  }, [profileId])

  useEffect(() => {
    if (!isMainReady || !knownChanges.current) return
    const { since, keys: knownKeys } = knownChanges.current
    const keys = main.flatMap(getChangeKeys)
    // The screens already show the changes in the first list, except those that were made while the screens were
    // loading.
    const hasChanged = knownKeys
      ? keys.some((key) => !knownKeys.has(key))
      : main.some(
          (thread) => getChangeKeys(thread).length > 0 && getLastMessageTime(thread) > since,
        )
    knownChanges.current = {
      ...knownChanges.current,
      keys: new Set([...(knownKeys ?? []), ...keys]),
    }
    if (hasChanged) dispatch(onChangeTransaction(true))
  }, [main, isMainReady, dispatch])
}
