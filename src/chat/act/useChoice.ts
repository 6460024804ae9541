import { type Choice, findChoice } from '@/chat/conversation/findChoice'
import {
  findCorrectedTransaction,
  findNamedTransaction,
  wordsOfName,
} from '@/chat/understand/findNamedTransaction'
import { readWish } from '@/chat/understand/readWish'
import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import {
  getDefaultCurrency,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import { getChatModalStatus, getThreadParams } from '@/core/store/selectors/chat'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { requestNamed } from '@/data/transaction/requestNamed'
import { DEFAULT_SORT } from '@/data/transaction/transactionView'
import { useTransactionsAPI } from '@/data/transaction/useTransactionsAPI'

/** An amount that is said after "wait 45" is a new one. What is to be deleted gets none. */
const correctionIn = ({ wish }: Choice) => (readWish(wish) === 'DELETE' ? undefined : wish)

/** Of those that the thread itself shows. */
function findShown(said: string, choice: Choice) {
  const told = choice.told.filter(({ isDeleted }) => !isDeleted)
  const listed = choice.listed.filter(({ isDeleted }) => !isDeleted)
  const correction = correctionIn(choice)
  return (
    findNamedTransaction(said, told, choice.wish) ??
    (correction ? findCorrectedTransaction(said, told, correction) : undefined) ??
    findNamedTransaction(said, listed, choice.wish)
  )
}

type Rows = readonly Pick<Transaction, '_id' | 'amount' | 'description'>[]

function isInThread(threadId: string): boolean {
  const state = store.getState()
  const isOpen = getChatModalStatus(state) !== CHAT_MODAL_STATUS.CLOSE
  return isOpen && getThreadParams(state)?.messageId === threadId
}

/** Where a thread asks which transaction is meant, whoever names one has pressed it, and has not paid once more. */
export function useChoice() {
  const { closeChatScreen } = useCommonFunction()
  const { isPaidRole } = useRole()
  const profile = useAppSelector(getSelectedAccountProfile)
  const currency = useAppSelector(getDefaultCurrency)?.code ?? ''
  const { getTransactionRealm } = useTransactionsAPI()

  const open = (id: string) =>
    closeChatScreen(() => navigate(MAIN_BOTTOM_TAB_ROUTE.TRANSACTION_DETAIL, { id, isChat: true }))

  /** What may be meant of the ledger, newest first. */
  function readLedger(said: string): Iterable<Rows> | AsyncIterable<Rows> {
    if (!isPaidRole)
      return [getTransactionRealm({ sort: DEFAULT_SORT, currency }).transactionGroups]
    // The longest word tells most. Another one may not stand in the note.
    const [searchText = ''] = wordsOfName(said).sort((one, other) => other.length - one.length)
    const isGroup = profile?.profileType === 'GROUP'
    return requestNamed({ accountProfileId: String(profile?._id), isGroup, currency, searchText })
  }

  async function findRecorded(said: string, choice: Choice) {
    let corrected: Rows[number] | undefined
    for await (const transactions of readLedger(said)) {
      const found = findNamedTransaction(said, transactions, choice.wish)
      if (found) return found
      corrected ??= findCorrectedTransaction(said, transactions, correctionIn(choice))
    }
    return corrected
  }

  return {
    /** Opens what is named if the thread shows it. Answers whether it does. */
    chooseShown(said: string, thread: readonly ChatMessage[]): boolean {
      const choice = findChoice(thread)
      const found = choice && findShown(said, choice)
      if (found) open(found._id)
      return found !== undefined
    },

    /** Opens what is named, wherever it is. Answers whether there is one. */
    async choose(said: string, choice: Choice, threadId: string): Promise<boolean> {
      const found = findShown(said, choice) ?? (await findRecorded(said, choice))
      // Whoever has gone elsewhere meanwhile stays there.
      if (found && isInThread(threadId)) open(found._id)
      return found !== undefined
    },
  }
}
