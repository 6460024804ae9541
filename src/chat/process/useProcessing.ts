import { endConversation } from '@/chat/act/endConversation'
import { expectPayments } from '@/chat/act/expectedPayments'
import { useChatAnalyzer } from '@/chat/act/useChatAnalyzer'
import { useChoice } from '@/chat/act/useChoice'
import { type Choice, findChoice } from '@/chat/conversation/findChoice'
import { dropSaid } from '@/chat/conversation/outbox'
import { commonParams } from '@/chat/reply/messageResponse'
import { bringAnswer } from '@/chat/sync/bringAnswer'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import {
  getDefaultCurrency,
  getGroupMembers,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { takeMessageBack } from '@/core/store/slices/chat'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import {
  leaveInOutbox,
  leaveUnanswered,
  markAnswered,
  takeFromOutbox,
} from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'
import type { ChatMessage, Conversation } from '@/core/types/chat'
import { LoggerService } from '@/core/utils/logger'
import { useGenerateMiscThreadResponse } from '@/data/chat/useChatAPI'
import { reportFailure } from '@/data/shared/reportFailure'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import { activeMembers } from '@/data/transaction/splitMembers'
import { processMessage } from './processMessage'
import { asksOnlyFor, isSettled, pickParts } from './smallTalk'

interface Thread {
  threadId: string
  isGlobal: boolean
  setTyping: (isTyping: boolean) => void
  /** Shows messages, and keeps them unless the server does. */
  say: (messages: ChatMessage[], isStored?: boolean) => void
}

/** Lets the assistant act on what is said in a thread, and answer it there. */
export function useProcessing({ threadId, isGlobal, setTyping, say }: Thread) {
  const assistant = useChatAnalyzer()
  const { isPaidRole, isPaidRoleByUser, isUserNotInProfile } = useRole()
  const profile = useAppSelector(getSelectedAccountProfile)
  const members = useAppSelector(getGroupMembers)
  const ownId = useAppSelector(getUserInfo)?._id
  const currency = useAppSelector(getDefaultCurrency)?.code ?? ''
  const { getDeactivatedMessage } = useDeactivatedProfile()
  const { showToastError } = useCommonFunction()
  const { choose } = useChoice()
  const { mutateAsync: askForAnswer } = useGenerateMiscThreadResponse()

  /** A failed request has been logged, and is answered by nothing. */
  async function answerSmallTalk(message: ChatMessage, usual: ChatMessage[], isChatReply: boolean) {
    if (!isPaidRoleByUser) return say(usual)
    const answer = await askForAnswer({
      chatHistoryId: threadId,
      message: message.text,
      accountProfileId: isPaidRole ? profile?._id : '',
      isChatReply,
      chatReplyId: message._id,
      isGlobalChat: isGlobal,
    }).catch(() => undefined)
    store.dispatch(answer ? takeFromOutbox(message._id) : leaveInOutbox(message._id))
    // Once the server has it, it is answered as well.
    store.dispatch(markAnswered(message._id))
    if (!answer) return
    const { _id, payload } = answer.generateMiscThreadResponse ?? {}
    const text = payload?.[0]?.texts?.[0]
    // The server has kept its own answer.
    const isStored = !text
    say(text ? [{ ...commonParams(), ...(_id && { _id }), type: 'TEXT', text }] : usual, isStored)
  }

  /** Opens what is named of the ledger. Without an answer it can be named again. */
  async function chooseBy({ _id, text }: ChatMessage, choice: Choice) {
    try {
      const isFound = await choose(text, choice, threadId)
      // It has pressed what it names, and is no part of the talk.
      if (isFound) {
        store.dispatch(takeMessageBack(_id))
        dropSaid(_id)
      }
      return isFound
    } catch (error) {
      reportFailure('useProcessing.choose', error, showToastError)
      store.dispatch(leaveUnanswered(_id))
      return true
    }
  }

  return {
    wantsAnswer: (message: ChatMessage) =>
      !isSettled(message) && pickParts(assistant.analyzer(message)).length > 0,

    /** It asks for nothing. The server keeps it as it answers it. */
    isSmallTalk: (message: ChatMessage) =>
      !isSettled(message) && asksOnlyFor(pickParts(assistant.analyzer(message)), ['MISC']),

    /** The first message of a thread is processed there as well, and is no reply. Others come after what was said. */
    process(
      message: ChatMessage,
      conversation: Conversation | null,
      before: readonly ChatMessage[],
      isReply = true,
    ) {
      const choice = findChoice(before)
      return processMessage(message, {
        isGlobal,
        isUserNotInProfile,
        currency,
        assistant,
        setTyping,
        say,
        turn: {
          chatHistoryId: threadId,
          messageId: message._id,
          saidAt: message.createdAt,
          conversation,
        },
        isGroup: profile?.profileType === 'GROUP',
        members: activeMembers(members),
        others: activeMembers(members).filter(({ userId }) => String(userId) !== ownId),
        isOnServer: isPaidRole,
        choose: choice && (() => chooseBy(message, choice)),
        answerSmallTalk: (usual) => answerSmallTalk(message, usual, isReply),
        endConversation: () => endConversation(threadId),
        getDeactivatedMessage,
        expectPayments: (count) => expectPayments(message._id, count),
        bringAnswer: () => bringAnswer(threadId),
        onRecorded: () => store.dispatch(onChangeTransaction(true)),
      }).catch((error) => {
        LoggerService({ funcName: 'useProcessing.process', text: error })
        setTyping(false)
      })
    },
  }
}
