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

/**
 * Returns a key for each version of the transactions in a thread, and for a change to the jars. If a new key appears,
 * the ledger has changed.
 */
function getChangeKeys({ _id, payload, processedTransactions }: LiveRecord): string[] {
  const states = (processedTransactions ?? []).map((transaction) => {
    const changedAt = transaction?.transactionEdit?.createdAt
    return `${transaction?._id} ${changedAt && new Date(changedAt).getTime()}`
  })
  return JAR_CHANGE_TYPES.includes(payload?.[0]?.payloadType) ? [_id, ...states] : states
}

/**
 * The screens are also refreshed for changes made up to a minute before the user selected the profile. The home
 * screen may have loaded its totals just before such a change, and the clocks of the device and the server differ.
 */
const NEW_CHANGE_MARGIN = 60_000

const getLastMessageTime = ({ lastMessageAt }: LiveRecord) => new Date(lastMessageAt ?? 0).getTime()

/** The changes that the chat of the selected profile has already reported. */
interface KnownChanges {
  profileId: string
  since: number
  /** Undefined until the chat's messages have arrived. */
  keys?: ReadonlySet<string>
}

/**
 * Refreshes the screens when the chat reports a change to the selected server ledger. The server reports a change in
 * the chats of all affected members, and on all devices of the member who made it.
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
    // When the chat arrives, the screens already show the changes in it, unless a change was made while they were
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
