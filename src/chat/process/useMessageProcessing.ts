import { endConversation } from '@/chat/act/endConversation'
import { addPaymentsToOutbox } from '@/chat/act/outboxPayments'
import { useChatAnalyzer } from '@/chat/act/useChatAnalyzer'
import { useCorrectPayment } from '@/chat/act/useCorrectPayment'
import { commonParams } from '@/chat/reply/messageResponse'
import { loadMissedReplies } from '@/chat/sync/loadMissedReplies'
import type { Correction } from '@/chat/understand/findCorrection'
import { findRecipients } from '@/chat/understand/findRecipients'
import { hasMemberName } from '@/chat/understand/memberNames'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import {
  getDefaultCurrency,
  getGroupMembers,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import {
  markDeliveryFailed,
  removeUndeliveredMessage,
  removeUnprocessedMessage,
} from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'
import type { ChatMessage, Conversation } from '@/core/types/chat'
import { LoggerService } from '@/core/utils/logger'
import { useGenerateMiscThreadResponse } from '@/data/chat/useChatAPI'
import { findFormerMembers, loadMembersWithOpenDebt } from '@/data/report/loadMembersWithOpenDebt'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import { filterActiveMembers } from '@/data/transaction/splitMembers'
import { getCardParams, hasOnlyIntents, isHandledByCard, removeButtonLabels } from './messageParts'
import type { ProcessingResult } from './ProcessingContext'
import { processMessage } from './processMessage'

interface Thread {
  threadId: string
  isGlobal: boolean
  setTyping: (isTyping: boolean) => void
  /** Adds messages to the thread. Saves them unless `isStored` is false. */
  postMessages: (messages: ChatMessage[], isStored?: boolean) => void
}

/** Returns functions that let the assistant process messages in a thread. */
export function useMessageProcessing({ threadId, isGlobal, setTyping, postMessages }: Thread) {
  const assistant = useChatAnalyzer()
  const { isPaidRole, isPaidRoleByUser, isUserNotInProfile } = useRole()
  const profile = useAppSelector(getSelectedAccountProfile)
  const members = useAppSelector(getGroupMembers)
  const ownId = useAppSelector(getUserInfo)?._id
  const currency = useAppSelector(getDefaultCurrency)?.code ?? ''
  const { getDeactivatedMessage } = useDeactivatedProfile()
  const correctAmount = useCorrectPayment()
  const { mutateAsync: requestReply } = useGenerateMiscThreadResponse()

  /**
   * Replies to small talk with a text from the server. Guests get the default reply. If the request fails, there is
   * no reply.
   */
  async function replyToSmallTalk(
    message: ChatMessage,
    defaultReply: ChatMessage[],
    isChatReply: boolean,
  ) {
    if (!isPaidRoleByUser) return postMessages(defaultReply)
    const answer = await requestReply({
      chatHistoryId: threadId,
      message: message.text,
      accountProfileId: isPaidRole ? profile?._id : '',
      isChatReply,
      chatReplyId: message._id,
      isGlobalChat: isGlobal,
    }).catch(() => undefined)
    store.dispatch(answer ? removeUndeliveredMessage(message._id) : markDeliveryFailed(message._id))
    // Remove the message from the outbox even if the request has failed. If the user sends it again, a new reply is
    // requested.
    store.dispatch(removeUnprocessedMessage(message._id))
    if (!answer) return
    const { _id, payload } = answer.generateMiscThreadResponse ?? {}
    const text = payload?.[0]?.texts?.[0]
    // The server has already saved its own reply.
    const isStored = !text
    postMessages(
      text ? [{ ...commonParams(), ...(_id && { _id }), type: 'TEXT', text }] : defaultReply,
      isStored,
    )
  }

  async function correctPayment(
    message: ChatMessage,
    correction: Correction,
  ): Promise<ProcessingResult> {
    const result = await correctAmount({
      correction,
      messageId: message._id,
      previousId: getCardParams(message)?.previousId,
      chatHistoryId: threadId,
    })
    if (result === 'none') return 'nothing'
    if (result === 'awaited') return 'awaited'
    if (result !== 'failed') postMessages(result.replies)
    return 'answered'
  }

  /**
   * Returns the active members. If the text names a former member, also includes those with an open balance, and the
   * one to whom the user sent money.
   */
  async function findPeople(text: string) {
    const activeMembers = filterActiveMembers(members)
    const formerMembers = findFormerMembers(members)
    if (!hasMemberName(text, formerMembers)) return activeMembers
    const [recipient, another] = findRecipients(text, [...activeMembers, ...formerMembers])
    const recipientId = another ? undefined : recipient?.userId
    return [...activeMembers, ...(await loadMembersWithOpenDebt(recipientId))]
  }

  return {
    needsReply: (message: ChatMessage) =>
      !isHandledByCard(message) && removeButtonLabels(assistant.analyzer(message)).length > 0,

    /** Whether a message contains no request. The server saves such messages itself when it replies. */
    isSmallTalk: (message: ChatMessage) =>
      !isHandledByCard(message) &&
      hasOnlyIntents(removeButtonLabels(assistant.analyzer(message)), ['MISC']),

    /** Processes a message. `isReply` is false for the first message of the thread. */
    async process(message: ChatMessage, conversation: Conversation | null, isReply = true) {
      const isGroup = profile?.profileType === 'GROUP'
      const people = isGroup ? await findPeople(message.text) : filterActiveMembers(members)
      return processMessage(message, {
        isGlobal,
        isUserNotInProfile,
        currency,
        assistant,
        setTyping,
        postMessages,
        turn: {
          chatHistoryId: threadId,
          messageId: message._id,
          sentAt: message.createdAt,
          conversation,
        },
        isGroup,
        members: people,
        others: people.filter(({ userId }) => String(userId) !== ownId),
        isOnServer: isPaidRole,
        correctPayment: (correction) => correctPayment(message, correction),
        replyToSmallTalk: (defaultReply) => replyToSmallTalk(message, defaultReply, isReply),
        endConversation: () => endConversation(threadId),
        getDeactivatedMessage,
        addPaymentsToOutbox: (count) => addPaymentsToOutbox(message._id, count),
        loadReplies: () => loadMissedReplies(threadId),
        onRecorded: () => store.dispatch(onChangeTransaction(true)),
      }).catch((error) => {
        LoggerService({ funcName: 'useMessageProcessing.process', text: error })
        setTyping(false)
      })
    },
  }
}
