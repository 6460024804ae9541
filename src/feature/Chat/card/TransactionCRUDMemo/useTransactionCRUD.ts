/*
 * Carries out the actions offered on a transaction's card. `onPress` routes an action to a direct
 * type change, a plain confirmation, a bottom sheet, a form or the budget screen. Type changes and
 * sheet edits both go through `announceChange`, which sends the label as a message, waits for the
 * edit and then passes the resulting messages to the thread. The form and the budget screen leave
 * that path and announce nothing here.
 */
import { Keyboard } from 'react-native'
import { type CardChange, useEditTransaction } from '@/chat/act/useEditTransaction'
import { MESSAGE_RESPONSE } from '@/chat/reply/messageResponse'
import {
  BottomSheetProviderService,
  TransactionCRUDProviderService,
} from '@/components/overlays/references'
import { DeviceScale } from '@/core/constants'
import { navigate } from '@/core/navigation/navigationRef'
import type { TransactionFormParams } from '@/core/navigation/routeParams'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import type { ChatMessage } from '@/core/types/chat'
import type { TransactionFieldEdit } from '@/core/types/editedField'
import type { Transaction } from '@/core/types/transaction'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import type { CardThread } from '@/feature/Chat/card/CardProps'
import { type ActionButton, actionButtons, getTextOnlyActions } from './actionButtons'

/** How long the user's message is visible before the reply, in milliseconds. */
const REPLY_DELAY = 500
/** How long the chat takes to close, in milliseconds. */
const CLOSE_DURATION = 250

/** For each field, creates the title and the params of the sheet that edits it. */
const getSheetParams: Record<
  CardChange['updateType'],
  (transaction: Transaction) => [TranslationKey, TransactionFieldEdit]
> = {
  description: ({ description }) => [
    description ? 'messagesReply.changeNote' : 'messagesReply.addNote',
    { description, isChangeDescription: true },
  ],
  category: ({ type, category }) => [
    'transactionCRUD.editCategory',
    { isIncome: type === 'INCOME', category },
  ],
  tags: ({ type, tags }) => [
    'transactionCRUD.editTag',
    { isIncome: type === 'INCOME', isSendMoney: type === 'SEND_MONEY', tagsAdded: tags },
  ],
  // The sheet gets the whole transaction instead of one field. `isIncome` can be fixed because the
  // button for jars is only offered for an income.
  budgets: (transaction) => [
    'messagesReply.jarBudgeting',
    { isIncome: true, budgets: transaction },
  ],
}

/**
 * Provides the actions that change a transaction from its card. Each change is announced as a
 * message from the user, and the reply is a new card.
 */
export function useTransactionCRUD(transaction: Transaction, thread: CardThread) {
  const { t } = useTranslate()
  const { isPaidRole, isUserNotInProfile } = useRole()
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  const userId = useAppSelector(getUserInfo)?._id
  const { updateTransaction, changeTransactionType } = useEditTransaction()
  const { closeChatScreen, delay } = useCommonFunction()
  const { getDeactivatedMessage } = useDeactivatedProfile()
  const { chatHistoryId = '', setTyping } = thread
  const { _id: id, type } = transaction

  // The message is sent before the edit starts, so the user sees it at once. Its id is kept
  // because a failed edit has to take back exactly this message.
  async function announceChange(label: TranslationKey, change: () => Promise<ChatMessage[]>) {
    const announcementId = thread.onSend(t(label), { isDoneByCard: true })
    setTyping(true)
    const editedMessage = await change()
    // An empty list means that the edit failed. Typing stops and the announcement is withdrawn, so
    // the chat does not claim a change that was not made.
    if (!editedMessage.length) {
      // The user has already seen an error, and can try again on the card.
      setTyping(false)
      thread.retractMessage(announcementId)
      return
    }
    // The pause starts after the edit has finished, so an edit that takes 300 ms shows its reply
    // after about 800 ms.
    await new Promise((resolve) => setTimeout(resolve, REPLY_DELAY))
    animateNextLayout()
    thread.handleDisableTransaction({ transactionId: id, editedMessage })
  }

  // Any type other than `EXPENSE` becomes `EXPENSE`, so pressing this on an income turns it into
  // an expense.
  const changeType = (label: TranslationKey) =>
    announceChange(label, () =>
      changeTransactionType(id, type === 'EXPENSE' ? 'INCOME' : 'EXPENSE', chatHistoryId),
    )

  // Nothing is edited here. The label is sent like a real change, and a fixed reply follows after
  // the same delay.
  function confirmType(label: TranslationKey) {
    thread.onSend(t(label), { isDoneByCard: true })
    setTimeout(() => thread.setMessages(MESSAGE_RESPONSE().NOTHING_CHANGED), REPLY_DELAY)
  }

  function openSheet(label: TranslationKey, updateType: CardChange['updateType']) {
    Keyboard.dismiss()
    const [title, params] = getSheetParams[updateType](transaction)
    BottomSheetProviderService.show({
      type: 'transactionStep',
      labelHeader: t(title),
      leftIconName: 'close',
      params,
      onChangeOptions(value) {
        // The compiler cannot link the sheet's value to `updateType`, hence the cast. The params
        // chosen above must open a sheet that returns a value of the matching kind.
        const change = { updateType, value } as CardChange
        announceChange(label, () =>
          updateTransaction({ ...change, currentTransaction: transaction, chatHistoryId }),
        )
      },
    })
  }

  function openForm(editTransactionType: 'info' | 'split-bill') {
    const form: TransactionFormParams = {
      id,
      transactionParams: transaction,
      isChat: true,
      isIncome: type === 'INCOME',
      isSendMoney: type === 'SEND_MONEY',
      isExpenseGroup: type === 'GROUP_EXPENSE',
      editTransactionType,
    }
    // On a tablet, the form is a dialog above the chat, which stays open.
    if (DeviceScale.isTablet()) return TransactionCRUDProviderService.show(form)
    // On other devices the form is a screen of its own, so the chat is closed before navigating to
    // it.
    closeChatScreen()
    navigate(MAIN_BOTTOM_TAB_ROUTE.TRANSACTION_CRUD, form)
  }

  const openBudget = () => navigate('JARS_BUDGETING_MANAGEMENT', { isChat: true })

  // `String` makes the id comparable with the stored one. If the user's id is missing, the result
  // is false, and in a group only the tags can be changed.
  const context = { isGroup, isPaidRole, isOwn: String(transaction.userId) === userId }

  return {
    actionButtons: actionButtons(transaction, context),
    textOnlyActions: getTextOnlyActions(transaction, context),

    onPress({ label, action }: ActionButton) {
      // Viewing the budget changes nothing, so it is handled before the check for users who are no
      // longer in the profile. Every action below that check is blocked for them and answered with
      // a message. The final branch is left with the four fields that have a sheet.
      if (action === 'view-budget') closeChatScreen(() => delay(openBudget, CLOSE_DURATION))
      else if (isUserNotInProfile) thread.setMessages(getDeactivatedMessage())
      else if (action === 'type') changeType(label)
      else if (action === 'kept-type') confirmType(label)
      else if (action === 'info' || action === 'split-bill') openForm(action)
      else openSheet(label, action)
    },
  }
}
