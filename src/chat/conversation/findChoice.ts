import { asksForOne } from '@/chat/reply/systemReply'
import { toPeriodName } from '@/chat/understand/periodNames'
import { readWish } from '@/chat/understand/readWish'
import { TIME_LIST } from '@/core/constants/dateRanges'
import { getMessages, getThreadMessages } from '@/core/store/selectors/caching'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import { isFromAssistant } from '@/core/utils/chatMessages'

/** A transaction that is to be changed or deleted, and is yet to be chosen. */
export interface Choice {
  /** What the user has asked for: "wait 45". */
  wish: string
  /** Those whose cards stand in the thread, the latest first. */
  told: Transaction[]
  /** Those that the assistant has listed to choose from. */
  listed: Transaction[]
}

interface Shown {
  newValue?: Transaction[]
  oldValue?: Transaction[]
}

const shownBy = ({ payload }: ChatMessage) => (payload ?? {}) as Shown

const timeOf = (dated: { createdAt?: ChatMessage['createdAt'] | null }) =>
  new Date(dated.createdAt ?? 0).getTime()

const isPeriod = (text: string) => TIME_LIST.some(({ label }) => label === toPeriodName(text))

/** What the user has asked for, other than a period. */
const isWish = (message: ChatMessage) => !isFromAssistant(message) && !isPeriod(message.text)

/** What leaves a question open: "Sorry, I didn't quite get that." */
const isRemark = ({ type }: ChatMessage) =>
  !type || type === 'MISC' || type === 'TEXT' || type === 'HELP'

/**
 * Whether the user has changed or deleted a transaction since. The chat tells of it where that was recorded: the
 * device's in the thread, and the server's also in the main chat.
 */
function hasChangedOne(since: number): boolean {
  const state = store.getState()
  const userId = getUserInfo(state)?._id
  const main = getMessages(state)
  const edits = main
    .flatMap(({ processedTransactions }) => processedTransactions ?? [])
    .flatMap(({ transactionEdit }) => transactionEdit ?? [])
  const cards = [...main, ...getThreadMessages(state).flatMap(({ messages }) => messages)]
  const isChange = (message: ChatMessage) => {
    const { newValue = [], oldValue = [] } = shownBy(message)
    const { senderId = userId } = message.senderInfo ?? {}
    return senderId === userId && (oldValue.length > 0 || newValue.some((one) => one?.isDeleted))
  }
  return [...edits.filter((edit) => edit.userId === userId), ...cards.filter(isChange)].some(
    (change) => timeOf(change) > since,
  )
}

/**
 * What a thread lets choose from, since it has asked which transaction is meant and until that is changed, deleted or
 * left alone. What names a payment there is not paid once more.
 */
export function findChoice(thread: readonly ChatMessage[]): Choice | undefined {
  const index = thread.findIndex((message) => isFromAssistant(message) && !isRemark(message))
  const question = thread[index]
  const list = question?.type === 'LIST_TRANSACTION' && question.action ? question : undefined
  if (!question || !(list || asksForOne(question))) return undefined
  const isCanceled = thread
    .slice(0, index)
    .some((message) => !isFromAssistant(message) && readWish(message.text) === 'CANCEL')
  if (isCanceled || hasChangedOne(timeOf(question))) return undefined
  return {
    wish: thread.slice(index + 1).find(isWish)?.text ?? '',
    told: thread.filter(isFromAssistant).flatMap((message) => shownBy(message).newValue ?? []),
    listed: list?.payload?.transactionGroups?.transactions ?? [],
  }
}
