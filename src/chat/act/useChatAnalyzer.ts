import { MessageAnalyzer } from '@/chat/understand/MessageAnalyzer'
import type { Language } from '@/core/constants/languages'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import TranslateService from '@/core/translation/TranslateService'
import { LoggerService } from '@/core/utils/logger'
import type { ChatAnalyzer } from './ChatAnalyzer'
import { getPeriodByMessageType } from './periods'
import { useSystemMessage } from './useSystemMessage'
import { useTransactionAnalyzer } from './useTransactionAnalyzer'

/** Turns what people say into records, lists, reports and answers of the selected profile. */
export function useChatAnalyzer(): ChatAnalyzer {
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  const transactionAnalyzer = useTransactionAnalyzer()
  const getSystemMessage = useSystemMessage()

  return {
    analyzer({ text }) {
      try {
        return MessageAnalyzer.getAction(text, TranslateService.language() as Language, isGroup)
      } catch (error) {
        LoggerService({ funcName: 'useChatAnalyzer.analyzer', text: error })
        return null
      }
    },
    transactionAnalyzer,
    getPeriodByMessageType,
    getSystemMessage,
  }
}
