/*
 * Turns a tutorial's payload into what its card displays and does. The transaction type selects
 * the texts and the flags for the form, and the selected profile adds whether this is a group and
 * which example fits. Opening the form goes through `openFromChat`, which receives the navigation
 * as a callback, while cancelling sends a message and ends the conversation on the thread.
 */
import { endConversation } from '@/chat/act/endConversation'
import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import {
  getDefaultCurrency,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import type { ChatPayloads } from '@/core/types/chatPayloads'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import type { CardThread } from '@/feature/Chat/card/CardProps'
import { useOpenScreenFromChat } from '@/feature/Chat/card/useOpenScreenFromChat'
import { getTutorialExample } from './getTutorialExample'

type TutorialData = ChatPayloads['tutorial']

/** How long to wait for the chat to close before the form opens, in milliseconds. */
const CLOSE_DURATION = 500

/**
 * The record is keyed by the full union of transaction types, so a newly added type does not
 * compile until it has both texts.
 */
const formTexts: Record<
  TutorialData['transactionType'],
  { offer: TranslationKey; button: TranslationKey }
> = {
  EXPENSE: {
    offer: 'messagesReply.addExpenseTutorialManual',
    button: 'messagesReply.openAddExpense',
  },
  INCOME: {
    offer: 'messagesReply.addIncomeTutorialManual',
    button: 'messagesReply.openAddIncome',
  },
  TUTORIAL_SEND_MONEY: {
    offer: 'messagesReply.sendMoneyTutorialManual',
    button: 'messagesReply.openSendMoney',
  },
}

/** Returns the texts and the actions of a tutorial about recording payments. */
export function useTutorialCard(tutorial: TutorialData, thread: CardThread) {
  const { transactionType } = tutorial
  const { t } = useTranslate()
  const { isUserNotInProfile } = useRole()
  const profileType = useAppSelector(getSelectedAccountProfile)?.profileType
  const isGroup = profileType === 'GROUP'
  const currency = useAppSelector(getDefaultCurrency)?.code ?? ''
  const openFromChat = useOpenScreenFromChat()
  const { getDeactivatedMessage } = useDeactivatedProfile()

  // At most one of the three type flags is true. An EXPENSE in a group sets `isExpenseGroup`; an
  // EXPENSE elsewhere leaves all three false, and an INCOME sets only `isIncome`, even in a group.
  const openForm = () =>
    navigate(MAIN_BOTTOM_TAB_ROUTE.TRANSACTION_CRUD, {
      isChat: true,
      isIncome: transactionType === 'INCOME',
      isSendMoney: transactionType === 'TUTORIAL_SEND_MONEY',
      isExpenseGroup: isGroup && transactionType === 'EXPENSE',
    })

  // The currency is used twice for the example: first to choose the key, then as a value for the
  // translation. For a group's EXPENSE in USD the key is "messagesReply.exampleGroupAddExpense".
  return {
    ...formTexts[transactionType],
    isGroup,
    example: t(getTutorialExample(tutorial, { profileType, currency }), { currency }),

    // Membership is checked at the press, before any navigation: a user who is no longer in the
    // profile gets a message in the thread, and the form stays closed.
    onOpenForm() {
      if (isUserNotInProfile) thread.setMessages(getDeactivatedMessage())
      else openFromChat(openForm, CLOSE_DURATION)
    },

    onCancel() {
      // The assistant replies only if the user has cancelled sending money.
      const isDoneByCard = transactionType !== 'TUTORIAL_SEND_MONEY'
      // EXPENSE and INCOME pass true here, and TUTORIAL_SEND_MONEY passes false. The conversation
      // is ended afterwards in either case.
      thread.onSend(t('button.cancel'), { isDoneByCard })
      endConversation(thread.chatHistoryId ?? '')
    },
  }
}
