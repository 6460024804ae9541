import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getUnsent } from '@/core/store/selectors/outbox'
import { getUserInfo } from '@/core/store/selectors/user'
import type { ChatMessage } from '@/core/types/chat'

interface Place {
  /** None in a main chat. */
  threadId?: string
  isGlobal: boolean
}

/** What the user has said here and has to send again, newest first. */
export function useUnsentMessages({ threadId, isGlobal }: Place): ChatMessage[] {
  const accountProfileId = useAppSelector(getSelectedAccountProfileId)
  const userId = useAppSelector(getUserInfo)?._id
  const chatId = isGlobal ? '' : String(accountProfileId)
  const isHere = (entry: { accountProfileId: string; threadId?: string }) =>
    entry.accountProfileId === chatId && (entry.threadId ?? undefined) === threadId

  return useAppSelector(getUnsent)
    .filter((entry) => entry.userId === userId)
    .filter((entry) => isHere(entry) || entry.message._id === threadId)
    .map(({ message }) => message)
    .reverse()
}
