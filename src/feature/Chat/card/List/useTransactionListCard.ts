/*
 * Tracks how many rows are visible and joins the rows of the message with those loaded from the
 * device. `showMore` extends the list, and `viewAll` opens the history with matching filters. When
 * the chat closes, the list collapses unless the user left for a screen from which they will
 * return, so the hook remembers whether that screen was the history.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useLocalTransactionList } from '@/chat/act/useLocalTransactionList'
import { moveFocusAfterRemoval } from '@/components/Chip/moveFocusAfterRemoval'
import { DeviceScale } from '@/core/constants'
import { navigate } from '@/core/navigation/navigationRef'
import { HOME_STACK } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getChatModalStatus, getNavigateFromChat } from '@/core/store/selectors/chat'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'
import type { Transaction } from '@/core/types/transaction'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { convertChatPeriod } from '@/feature/Chat/card/convertChatPeriod'
import { useOpenScreenFromChat } from '@/feature/Chat/card/useOpenScreenFromChat'
import { createListFilter } from './createListFilter'

const INITIAL_ROW_COUNT = 3
const ADDED_ROW_COUNT = 2

/** Returns the visible rows of a list of transactions, and functions that show more of them. */
export function useTransactionListCard({ message }: CardProps<'transactionList'>) {
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  const isClosed = useAppSelector(getChatModalStatus) === CHAT_MODAL_STATUS.CLOSE
  const hasOpenedScreen = useAppSelector(getNavigateFromChat)
  // A ref, because the value is read only when the chat closes and a change needs no new render.
  const hasOpenedHistory = useRef(false)
  const openFromChat = useOpenScreenFromChat()
  const { loadRemaining } = useLocalTransactionList()
  const [rowCount, setRowCount] = useState(INITIAL_ROW_COUNT)
  // Survives a collapse, so expanding the list again does not load these rows twice.
  const [rest, setRest] = useState<readonly Transaction[]>([])

  const { period, transactionType = 'BOTH', transactionGroups: list } = message.payload ?? {}
  const messageTransactions = list?.transactions ?? []
  const transactions = [...messageTransactions, ...rest]
  const dateRange = convertChatPeriod(period)

  const collapse = useEffectEvent(() => {
    // Do not collapse the list if the user has opened one of its transactions and will come back.
    if (hasOpenedScreen && !hasOpenedHistory.current) return
    // Cleared so that the next close is judged by what the user opens after this one.
    hasOpenedHistory.current = false
    setRowCount(INITIAL_ROW_COUNT)
  })
  // Only `isClosed` triggers the effect. `collapse` reads the latest `hasOpenedScreen` without
  // making the effect run when that value changes.
  useEffect(() => {
    if (isClosed) collapse()
  }, [isClosed])

  return {
    isGroup,
    dateRange,
    visibleTransactions: transactions.slice(0, rowCount),
    hasMore: transactions.length > rowCount,

    showMore() {
      moveFocusAfterRemoval()
      // With 20 of 26 transactions in the message and 19 visible, 19 + 2 passes 20, so the other 6
      // are loaded now. At 17 visible, 19 is still below 20 and nothing is loaded.
      const needsMore =
        rowCount + ADDED_ROW_COUNT >= messageTransactions.length &&
        (list?.count ?? 0) > messageTransactions.length
      if (needsMore && !rest.length && period)
        setRest(loadRemaining(period, transactionType, messageTransactions))
      setRowCount(rowCount + ADDED_ROW_COUNT)
    },

    viewAll() {
      const filters = createListFilter({ dateRange, isGroup, type: transactionType, list })
      // Set before leaving, because closing the chat reads it. On a phone the list then collapses
      // although a screen was opened. On a tablet it stays false, so the rows are kept.
      hasOpenedHistory.current = !DeviceScale.isTablet()
      openFromChat(
        () =>
          navigate(HOME_STACK.TRANSACTION_HISTORY, { chatScreenParams: { filters }, isChat: true }),
        200,
      )
    },
  }
}
