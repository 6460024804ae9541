/*
 * Binds the reading and recording of chat messages to the user and profile of the current render.
 * A caller first gets actions from analyzer, then passes each payment to transactionAnalyzer,
 * which records it if the same user is still signed in. A failed reading is logged and gives null,
 * while a failed recording rejects and is left to the caller.
 */
import { MessageAnalyzer } from '@/chat/understand/MessageAnalyzer'
import { convertToPeriodKey } from '@/chat/understand/periodNames'
import type { Language } from '@/core/constants/languages'
import { SessionEndedError } from '@/core/server/SessionEndedError'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { LoggerService } from '@/core/utils/logger'
import type { ChatAnalyzer } from './ChatAnalyzer'
import { getPeriodByMessageType } from './periods'
import { useCreateReplies } from './useCreateReplies'
import { useRecordPayment } from './useRecordPayment'

/** Returns the functions with which the assistant processes messages in the selected profile. */
export function useChatAnalyzer(): ChatAnalyzer {
  // Belongs to this render, so a function that a caller keeps across a sign-in still holds the
  // earlier id.
  const userId = useAppSelector(getUserInfo)?._id
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  const recordPayment = useRecordPayment()
  const getSystemMessage = useCreateReplies()

  return {
    analyzer({ text }) {
      try {
        const language = TranslateService.language() as Language
        // Period names are converted before the analysis, which therefore sees period keys in
        // their place.
        return MessageAnalyzer.getAction(convertToPeriodKey(text), language, isGroup)
      } catch (error) {
        LoggerService({ funcName: 'useChatAnalyzer.analyzer', text: error })
        return null
      }
    },
    async transactionAnalyzer(...payment) {
      // Another user may have signed in while an earlier payment of the message was being recorded.
      if (getUserInfo(store.getState())?._id !== userId) throw new SessionEndedError()
      return recordPayment(...payment)
    },
    getPeriodByMessageType,
    getSystemMessage,
  }
}
