import { Keyboard } from 'react-native'
import { type CardChange, useTransactionChanges } from '@/chat/act/useTransactionChanges'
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
import type { TransactionField } from '@/core/types/editedField'
import type { Transaction } from '@/core/types/transaction'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import type { CardThread } from '@/feature/Chat/card/CardProps'
import { useReplaceChat } from '@/feature/Chat/card/useReplaceChat'
import { type ActionButton, actionButtons, wordsOnlyButtons } from './actionButtons'

/** What the user has said is seen before the answer comes. */
const ANSWER_TIME = 500
/** The chat is gone before the jars come. */
const LEAVING_TIME = 250

/** The sheet in which each part of a transaction is changed, and its title. */
const steps: Record<
  CardChange['updateType'],
  (transaction: Transaction) => [TranslationKey, TransactionField]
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
  budgets: (transaction) => [
    'messagesReply.jarBudgeting',
    { isIncome: true, budgets: transaction },
  ],
}

/**
 * Changes a transaction from its card. What is changed in the chat is said there in the user's name, and
 * answered by a new card.
 */
export function useTransactionCRUD(transaction: Transaction, thread: CardThread) {
  const { t } = useTranslate()
  const { isPaidRole, isUserNotInProfile } = useRole()
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  const userId = useAppSelector(getUserInfo)?._id
  const { updateTransaction, changeTransactionType } = useTransactionChanges()
  const { closeChatScreen } = useCommonFunction()
  const replaceChat = useReplaceChat()
  const { getDeactivatedMessage } = useDeactivatedProfile()
  const { chatHistoryId = '', setTyping } = thread
  const { _id: id, type } = transaction

  async function say(label: TranslationKey, change: () => Promise<ChatMessage[]>) {
    const announcementId = thread.onSend(t(label), { isDoneByCard: true })
    setTyping(true)
    const editedMessage = await change()
    if (!editedMessage.length) {
      // The user knows of the failure, and can try again from the card.
      setTyping(false)
      thread.takeBack(announcementId)
      return
    }
    await new Promise((resolve) => setTimeout(resolve, ANSWER_TIME))
    animateNextLayout()
    thread.handleDisableTransaction({ transactionId: id, editedMessage })
  }

  const changeType = (label: TranslationKey) =>
    say(label, () =>
      changeTransactionType(id, type === 'EXPENSE' ? 'INCOME' : 'EXPENSE', chatHistoryId),
    )

  function keepType(label: TranslationKey) {
    thread.onSend(t(label), { isDoneByCard: true })
    setTimeout(() => thread.setMessages(MESSAGE_RESPONSE().NOTHING_CHANGED), ANSWER_TIME)
  }

  function openStep(label: TranslationKey, updateType: CardChange['updateType']) {
    Keyboard.dismiss()
    const [title, params] = steps[updateType](transaction)
    BottomSheetProviderService.show({
      type: 'transactionStep',
      labelHeader: t(title),
      leftIconName: 'close',
      params,
      onChangeOptions(value) {
        const change = { updateType, value } as CardChange
        say(label, () =>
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
    // There the form is a dialog, and the chat is still open when it is gone.
    if (DeviceScale.isTablet()) return TransactionCRUDProviderService.show(form)
    closeChatScreen()
    navigate(MAIN_BOTTOM_TAB_ROUTE.TRANSACTION_CRUD, form)
  }

  const place = { isGroup, isPaidRole, isOwn: String(transaction.userId) === userId }

  return {
    actionButtons: actionButtons(transaction, place),
    wordsOnlyButtons: wordsOnlyButtons(transaction, place),

    onPress({ label, action }: ActionButton) {
      if (action === 'view-budget') replaceChat('JARS_BUDGETING_MANAGEMENT', LEAVING_TIME)
      else if (isUserNotInProfile) thread.setMessages(getDeactivatedMessage())
      else if (action === 'type') changeType(label)
      else if (action === 'kept-type') keepType(label)
      else if (action === 'info' || action === 'split-bill') openForm(action)
      else openStep(label, action)
    },
  }
}
