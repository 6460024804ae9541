import { useEffect, useRef } from 'react'
import type { MessageType } from '@/core/constants/messageTypes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import type { LiveRecord } from './liveRecords'
import { useLiveRecords } from './useLiveRecords'

const ABOUT_JARS: readonly (string | null | undefined)[] = [
  'CHANGE_BUDGET_AMOUNT',
  'CHANGE_INCOME_SPLIT',
  'CHANGE_LOW_BUDGET',
] satisfies MessageType[]

/** What a thread tells of the ledger: a name for each state of a transaction, and for a change of the jars. */
function newsOf({ _id, payload, processedTransactions }: LiveRecord): string[] {
  const states = (processedTransactions ?? []).map((transaction) => {
    const changedAt = transaction?.transactionEdit?.createdAt
    return `${transaction?._id} ${changedAt && new Date(changedAt).getTime()}`
  })
  return ABOUT_JARS.includes(payload?.[0]?.payloadType) ? [_id, ...states] : states
}

/**
 * Every change of a ledger on the server is told of in the chats of those whom it concerns, also on the other
 * devices of the one who made it. What arrives there makes the figures on the screen old; what was there
 * first, the screen has been loaded with.
 */
export function useLedgerNews() {
  const dispatch = useAppDispatch()
  const profileId = useAppSelector(getSelectedAccountProfileId)
  const { main, isMainReady } = useLiveRecords()
  const known = useRef<{ profileId: typeof profileId; news: Set<string> }>(undefined)

  useEffect(() => {
    if (!isMainReady) return
    const news = main.flatMap(newsOf)
    const before = known.current?.profileId === profileId ? known.current.news : undefined
    known.current = { profileId, news: new Set([...(before ?? []), ...news]) }
    if (before && news.some((name) => !before.has(name))) dispatch(onChangeTransaction(true))
  }, [main, isMainReady, profileId, dispatch])
}
