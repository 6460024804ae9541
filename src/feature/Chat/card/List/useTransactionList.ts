/*
 * Keeps the number of shown rows and the rows read from the device, and joins the latter to those
 * in the message. `showMore` raises the number and reads further rows when the message runs out,
 * `viewAll` turns the list into filters for the history, and closing the chat returns the list to
 * its first rows.
 */
import { useEffect, useState } from 'react'
import { useListOnDevice } from '@/chat/act/useListOnDevice'
import { passFocusOn } from '@/components/Chip/passFocusOn'
import { navigate } from '@/core/navigation/navigationRef'
import { HOME_STACK } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getChatModalStatus } from '@/core/store/selectors/chat'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'
import type { Transaction } from '@/core/types/transaction'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { readChatPeriod } from '@/feature/Chat/card/readChatPeriod'
import { useLeaveChat } from '@/feature/Chat/card/useLeaveChat'
import { writeListJump } from './writeListJump'

const SHOWN_FIRST = 3
const SHOWN_MORE = 2

/** The rows of a list that are shown, and what leads to the others. */
export function useTransactionList({ message }: CardProps<'transactionList'>) {
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  const isClosed = useAppSelector(getChatModalStatus) === CHAT_MODAL_STATUS.CLOSE
  const leaveChat = useLeaveChat()
  const { readRest } = useListOnDevice()
  const [visible, setVisible] = useState(SHOWN_FIRST)
  const [rest, setRest] = useState<readonly Transaction[]>([])

  const { period, transactionType = 'BOTH', transactionGroups: list } = message.payload ?? {}
  // The rows of the message come first, and `readRest` receives them so that it can continue after
  // them.
  const held = list?.transactions ?? []
  const transactions = [...held, ...rest]
  const dateRange = readChatPeriod(period)

  useEffect(() => {
    if (isClosed) setVisible(SHOWN_FIRST)
  }, [isClosed])

  return {
    isGroup,
    dateRange,
    shown: transactions.slice(0, visible),
    hasMore: transactions.length > visible,

    showMore() {
      passFocusOn()
      // Reads as soon as this press reaches the last held row, not after it. With 21 held of 26
      // and 19 visible, 19 + 2 reaches 21. Without the read, `hasMore` would turn false and hide
      // the remaining 5.
      const isRestWanted = visible + SHOWN_MORE >= held.length && (list?.count ?? 0) > held.length
      if (isRestWanted && !rest.length && period) setRest(readRest(period, transactionType, held))
      setVisible(visible + SHOWN_MORE)
    },

    viewAll() {
      const filters = writeListJump({ dateRange, isGroup, type: transactionType, list })
      leaveChat(
        () =>
          navigate(HOME_STACK.TRANSACTION_HISTORY, { chatScreenParams: { filters }, isChat: true }),
        200,
      )
    },
  }
}
