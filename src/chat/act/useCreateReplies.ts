/*
 * Turns one analysed chat request into the messages that the assistant answers with.
 * `getSystemMessage` first stores any conversation that the request's type starts, then picks the
 * reply by that type. Simple types get a fixed text or card, while finished lists and reports come
 * from `useReplyToPeriod`. A transfer runs over several requests: `askForMoney`, then
 * `askForRecipient`, then `confirmSending`. The last two read the passed steps of the conversation
 * in the request, and return an empty list if the step before them is not passed.
 */
import { createReply, SYSTEM_REPLY } from '@/chat/reply/systemReply'
import { createAdditionReply, createSenderInfo } from '@/chat/reply/transactionReplies'
import { TUTORIALS } from '@/chat/reply/tutorials'
import type { UNSUPPORTED_INTENTS } from '@/chat/understand/unsupportedIntents'
import type { MessageType } from '@/core/constants/messageTypes'
import { completeStep, createConversation } from '@/core/store/conversations'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getGroupMembers, getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { updateChatBusinessWatchman } from '@/core/store/slices/chat'
import type { ChatMessage, Conversation } from '@/core/types/chat'
import { loadMembersWithOpenDebt } from '@/data/report/loadMembersWithOpenDebt'
import {
  createEvenSplit,
  filterActiveMembers,
  toTransferRecipients,
} from '@/data/transaction/splitMembers'
import type { ChatAnalyzer, ReplyRequest } from './ChatAnalyzer'
import { endConversation } from './endConversation'
import { PERIOD_QUESTIONS } from './periods'
import { useReplyToPeriod } from './useReplyToPeriod'

type TypeWithoutReply =
  // `processMessage` replies to small talk and cancellations.
  | 'MISC'
  | 'CANCEL'
  // `processMessage` refuses these requests if a message contains nothing else.
  | (typeof UNSUPPORTED_INTENTS)[number]

/**
 * Returns no reply. The parameter accepts only types that need none, so that the compiler reports new types without a
 * reply.
 */
const skipReply = (_type: TypeWithoutReply): ChatMessage[] => []

/** Whether the user is recording a transfer and has completed the given step. */
const hasCompletedTransferStep = (step: MessageType, conversation: Conversation | null) =>
  conversation?.name === 'SEND_MONEY' &&
  conversation.steps?.some(({ type, passed }) => type === step && passed)

/** Returns a function that creates the assistant's replies. It also starts, continues and ends conversations. */
export function useCreateReplies(): ChatAnalyzer['getSystemMessage'] {
  const dispatch = useAppDispatch()
  const user = useAppSelector(getUserInfo)
  // This is also false while no profile is selected, so such a user gets the replies of a profile
  // without members.
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  const members = useAppSelector(getGroupMembers)
  const { replyWithList, replyWithReport } = useReplyToPeriod()
  const userId = user?._id ?? ''

  /** Asks which members share a bill. */
  function askForMembers({ transactionParams }: ReplyRequest): ChatMessage[] {
    if (!transactionParams) return []
    const transactionMembers = createEvenSplit(members, userId, Number(transactionParams.amount))
    const payload = { transactionType: 'EXPENSE', transactionParams, transactionMembers } as const
    return [createReply(SYSTEM_REPLY.SELECT_MEMBERS_SPLIT_BILL, payload)]
  }

  /**
   * Asks for the amount or the recipient of a transfer. If there is nobody to send money to, explains this instead.
   */
  async function askForMoney(request: ReplyRequest): Promise<ChatMessage[]> {
    // The user is left out, since nobody sends money to themselves. Both ids are compared as
    // strings, because `!==` would treat a different id type as another person.
    const others = filterActiveMembers(members).filter((member) => String(member.userId) !== userId)
    // Debts are loaded only if there is no other active member. In a group where the user is the
    // last active member, one former member with an open balance is still enough to continue.
    const hasRecipient =
      others.length > 0 || (await loadMembersWithOpenDebt(request.recipientId)).length > 0
    if (isGroup && hasRecipient) {
      // A message that already contains the transfer's details skips the tutorial.
      // `askForRecipient` still checks that the `INPUT_MONEY` step is passed, so it needs the
      // conversation that `getSystemMessage` puts into this request.
      if (request.transactionParams) return askForRecipient(request)
      return [createReply(SYSTEM_REPLY.TUTORIAL_SEND_MONEY, TUTORIALS.TUTORIAL_SEND_MONEY)]
    }
    // No recipient can follow, so the conversation that `SEND_MONEY` has just started must not
    // wait for further steps. The tutorial above leaves it open, because the user still has to
    // enter the amount.
    endConversation(request.chatHistoryId)
    return [createReply(isGroup ? SYSTEM_REPLY.INVITE_MEMBER : SYSTEM_REPLY.SEND_MONEY_WARNING)]
  }

  /**
   * Asks for the recipient of a transfer. If the message names a member, this member is already selected. Former
   * members are listed only if they have an open balance with the user, or if the message names them.
   */
  async function askForRecipient(request: ReplyRequest): Promise<ChatMessage[]> {
    const { conversation, transactionParams, recipientId } = request
    if (
      !conversation ||
      !hasCompletedTransferStep('INPUT_MONEY', conversation) ||
      !transactionParams
    )
      return []
    // The step is recorded when the question is asked, not when it is answered: `confirmSending`
    // gives no reply unless it finds this step passed. The dispatch comes before the wait for the
    // debts, so a slow load does not delay it.
    dispatch(updateChatBusinessWatchman(completeStep(conversation, 'SELECT_RECIPIENT_SEND_MONEY')))
    // The members of the even split come first, followed by those with an open debt. The final
    // `map` overwrites any earlier selection: with `recipientId` 'chi', only rows whose `userId`
    // is 'chi' are selected, and an id that matches no row leaves all of them unselected.
    const transactionMembers = [
      ...createEvenSplit(members, userId, Number(transactionParams.amount)),
      ...toTransferRecipients(await loadMembersWithOpenDebt(recipientId)),
    ].map((member) => ({ ...member, isSelected: member.userId === recipientId }))
    const payload = { transactionParams, transactionMembers }
    const question = createReply(SYSTEM_REPLY.SELECT_RECIPIENT_SEND_MONEY, payload)
    return [{ ...question, senderInfo: createSenderInfo(user) }]
  }

  function confirmSending({ conversation, chatHistoryId }: ReplyRequest): ChatMessage[] {
    // The check comes before `endConversation`, so a confirmation that arrives too early leaves
    // the conversation as it is.
    if (!hasCompletedTransferStep('SELECT_RECIPIENT_SEND_MONEY', conversation)) return []
    endConversation(chatHistoryId)
    return [{ ...createReply(SYSTEM_REPLY.SEND_MONEY_SUCCESS), senderInfo: createSenderInfo(user) }]
  }

  return async function getSystemMessage(request) {
    const { type, chatHistoryId, transaction, multipleTransaction = [], reportPeriod } = request
    // Not every type starts a conversation, so the result can be empty. It is stored before the
    // switch, because `askForMoney` may end the same conversation later in this call.
    const started = createConversation(type, chatHistoryId)
    if (started) dispatch(updateChatBusinessWatchman(started))

    switch (type) {
      case 'HELP':
      case 'REPORT_TRANSACTION_SELECT_TYPE':
        return [createReply(SYSTEM_REPLY[type])]

      case 'LIST':
      case 'LIST_EXPENSE':
      case 'LIST_INCOME':
      case 'LIST_SEND_MONEY':
      case 'REPORT_TRANSACTIONS':
        // These types share one question about the period. Only the reply's `type` differs, and it
        // must come after the spread to replace the type of `PERIOD`.
        return [createReply({ ...SYSTEM_REPLY.PERIOD, type: PERIOD_QUESTIONS[type] })]
      case 'UPDATE':
      case 'DELETE':
        // The payload keeps `UPDATE` or `DELETE` as the intent, because the question itself is
        // about the period of a single transaction.
        return [
          createReply(
            { ...SYSTEM_REPLY.PERIOD_OF_ONE, type: PERIOD_QUESTIONS[type] },
            { intent: type },
          ),
        ]
      case 'REPORT_EXPENSE_SELECT_PERIOD':
      case 'REPORT_PAID_BY_YOU_SELECT_PERIOD':
      case 'REPORT_OTHER_PAID_FOR_YOU_SELECT_PERIOD':
      case 'REPORT_SEND_MONEY_SELECT_PERIOD':
      case 'REPORT_MONEY_RECEIVED_SELECT_PERIOD':
        // Here the request's own type becomes the type of the question, so no lookup in
        // `PERIOD_QUESTIONS` is needed.
        return [createReply({ ...SYSTEM_REPLY.PERIOD, type }, { reportPeriod })]

      case 'LIST_TRANSACTION_SELECT_PERIOD':
      case 'LIST_EXPENSE_SELECT_PERIOD':
      case 'LIST_INCOME_SELECT_PERIOD':
      case 'LIST_SEND_MONEY_SELECT_PERIOD':
        return replyWithList(type, request)
      case 'REPORT_TRANSACTION_SELECT_PERIOD':
        // The request's type names the answered question, not a report, so the report is named
        // explicitly. The types below are report names already and are passed on unchanged.
        return replyWithReport('REPORT_TRANSACTIONS', request)
      case 'REPORT_DEBT':
      case 'REPORT_RECEIVABLE':
      case 'REPORT_EXPENSE':
      case 'REPORT_PAID_BY_YOU':
      case 'REPORT_OTHER_PAID_FOR_YOU':
      case 'REPORT_SEND_MONEY':
      case 'REPORT_MONEY_RECEIVED':
        return replyWithReport(type, request)

      case 'TUTORIAL_ADD_INCOME':
        if (isGroup) return [createReply(SYSTEM_REPLY.ADD_INCOME_GROUP, { messageType: type })]
        return [createReply(SYSTEM_REPLY[type], TUTORIALS[type])]
      case 'TUTORIAL_ADD_EXPENSE':
        return [createReply(SYSTEM_REPLY[type], TUTORIALS[type])]

      case 'ADD_INCOME':
      case 'ADD_EXPENSE':
        return transaction ? [createAdditionReply(transaction, user)] : []
      case 'ADD_MULTIPLE_TRANSACTION':
        return [
          createReply(SYSTEM_REPLY[type], {
            transactionGroups: { transactions: multipleTransaction },
          }),
        ]

      case 'SELECT_MEMBERS_SPLIT_BILL':
        return askForMembers(request)
      case 'SEND_MONEY':
        // The request was built before this conversation existed, so the new one replaces its
        // `conversation`. Otherwise `askForRecipient` would check the steps of an older
        // conversation, or of none.
        return askForMoney({ ...request, conversation: started ?? null })
      case 'INPUT_MONEY':
        return askForRecipient(request)
      case 'SELECT_RECIPIENT_SEND_MONEY':
        return confirmSending(request)

      default:
        return skipReply(type)
    }
  }
}
