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
 * Home asks for its figures before its chat is there, and a device's clock is not quite the server's. Asking once more
 * costs less than a figure that is wrong.
 */
const MARGIN = 60_000

const timeOf = ({ lastMessageAt }: LiveRecord) => new Date(lastMessageAt ?? 0).getTime()

/** What the chat of the selected profile has told since that was selected. */
interface Heard {
  profileId: string
  since: number
  /** All that has been told so far; nothing before the first list has arrived. */
  news?: ReadonlySet<string>
}

/**
 * Every change of a ledger on the server is told of in the chats of those whom it concerns, also on the other
 * devices of the one who made it. What arrives there makes the figures on the screen old.
 */
export function useLedgerNews() {
  const dispatch = useAppDispatch()
  const profileId = String(useAppSelector(getSelectedAccountProfileId))
  const { main, isMainReady } = useLiveRecords()
  const heard = useRef<Heard>(undefined)

  useEffect(() => {
    heard.current = { profileId, since: Date.now() - MARGIN }
  }, [profileId])

  useEffect(() => {
    if (!isMainReady || !heard.current) return
    const { since, news: before } = heard.current
    const news = main.flatMap(newsOf)
    // The screen has been loaded with what the first list tells, unless a slow line brought that much later.
    const hasChanged = before
      ? news.some((name) => !before.has(name))
      : main.some((thread) => newsOf(thread).length > 0 && timeOf(thread) > since)
    heard.current = { ...heard.current, news: new Set([...(before ?? []), ...news]) }
    if (hasChanged) dispatch(onChangeTransaction(true))
  }, [main, isMainReady, dispatch])
}
